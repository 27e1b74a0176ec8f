import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蚊子追着他咬，快想办法！',
  sprite('lake', 'lake', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-150, -30] }),
  sprite('frog', 'frog', { at: [176, -270], scale: 0.9 }),
  sprite('mosquito', 'mosquito', { at: [70, 140] }),
  sprite('tongue', 'tongue', { at: [122, -250], anchor: [0.5, 0], rotation: -9, active: false }),
  // It can also be pushed out of the picture.
  inFrame(sprite('stone', 'stone', { at: [160, -262], scale: 1.06 })),
);

export const texts: LevelTexts = {
  win: '舌头一卷，蚊子全成了晚饭！',
  over: '蚊子围成一圈，商量咬哪儿',
  tips: ['“呱”——这声音从哪儿来的？', '把石头拖开，再点一下青蛙'],
  share: '他被蚊子追得满湖边跑！',
};
