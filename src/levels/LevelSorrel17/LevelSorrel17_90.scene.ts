import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '从天上往下看，他是哪一张？',
  sprite('field', 'field', { at: [0, -60] }),
  sprite('pic1', 'pic1', { at: [0, 120] }),
  sprite('pic2', 'pic2', { at: [-142, -153], scale: 0.93, rotation: -2 }),
  sprite('pic3', 'pic3', { at: [142, -153], scale: 0.93, rotation: 2 }),
  sprite('pic4', 'pic4', { at: [-142, -315], scale: 0.93, rotation: 2 }),
  sprite('pic5', 'pic5', { at: [142, -315], scale: 0.93, rotation: -2 }),
);

export const texts: LevelTexts = {
  win: '小鸟眼里，他就是一顶草帽！',
  over: '小鸟在天上眯着眼：不像呀',
  tips: ['戴着草帽，上面还看得见脸吗？', '一顶草帽、一只鸭子，点左下那张'],
  share: '从天上看，你认得出他吗？',
};
