import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蚊子好吵，青蛙怎么睡得着？',
  sprite('', 'bedroom', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [40, -150] }, node('collider', { at: [-50, -38], size: [130, 90] })),
  sprite('', 'covers', { at: [40, -300] }),
  sprite('mosquitoes', 'mosquitoes', { at: [100, 170] }),
);

export const texts: LevelTexts = {
  win: '啊呜！送上门的夜宵',
  over: '嗡嗡嗡，蚊子唱起了摇滚',
  tips: ['睡不着的这位，平时爱吃什么？', '把蚊子拖到小青蛙的嘴里'],
  share: '半夜蚊子嗡嗡叫，它有个好办法！',
};
