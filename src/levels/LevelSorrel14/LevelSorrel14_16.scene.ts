import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪个挂钩最不牢？',
  sprite('', 'bathroom', { at: [0, -60] }),
  sprite('dog', 'dog', { at: [0, -250] }),
  sprite('hook1', 'hook1', { at: [-190, 110] }),
  sprite('hook2', 'hook2', { at: [190, 110] }),
  sprite('hook3', 'hook3', { at: [0, 110] }),
);

export const texts: LevelTexts = {
  win: '啪嗒！正好给小狗擦擦',
  over: '光看看不出来，找准了再点它',
  tips: ['牢不牢，拽一拽才知道', '把中间的挂钩拽下来，再点它一下'],
  share: '三个吸盘挂钩，哪个最不牢？',
};
