import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '有个挂钩不牢，试试是哪个',
  sprite('', 'bathroom', { at: [0, -60] }),
  sprite('dog', 'dog', { at: [0, -234] }),
  sprite('hook1', 'hook1', { at: [-190, 110] }),
  sprite('hook2', 'hook2', { at: [190, 110] }),
  sprite('hook3', 'hook3', { at: [0, 110] }),
);

export const texts: LevelTexts = {
  win: '一拽就掉，正好给小狗擦擦',
  over: '小狗往上一瞧：个个都挺悬',
  tips: ['牢不牢，光看能看出来吗？', '把中间的挂钩往外拖一拖，松了再点它'],
  share: '三个挂钩看着都挺牢，小狗不放心',
};
