import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把紫色的车停进车位',
  sprite('yard', 'yard', { at: [0, -60] }),
  sprite('parkinglot', 'parkinglot', { at: [0, 120] }),
  sprite('car2', 'car2', { at: [0, 120] }),
  sprite('car1', 'car1', { at: [-150, -250] }),
);

export const texts: LevelTexts = {
  win: '完美入库，小猫接着睡！',
  over: '小猫在梦里听见有人按喇叭',
  tips: ['占着车位的那辆车，一定要待在那里吗？', '先把黄车拖出车位，再把紫车拖进去'],
  share: '车位被占了，你会怎么停？',
};
