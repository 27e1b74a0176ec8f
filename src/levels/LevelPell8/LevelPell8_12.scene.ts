import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大门锁着，怎么去见她？',
  sprite('hill', 'hill', { at: [0, -60] }),
  sprite('house', 'house', { at: [-80, -50] }),
  // Hair that has not been pulled out yet is behind the window.
  node(
    'window',
    { at: [-18, -11], size: [160, 380], anchor: [0.5, 1], clips: true },
    sprite('hair', 'hair', { at: [0, -103], anchor: [0.5, 0] }),
  ),
  sprite('boy', 'boy', { at: [182, -250] }),
  // The braid as it hangs at first, also what of it is still in the window.
  node('collider', { at: [-18, -25], size: [110, 210] }),
);

export const texts: LevelTexts = {
  win: '这头长发，比梯子还结实！',
  over: '楼上楼下，还在隔空飞吻',
  tips: ['窗口垂下来的是什么？', '把窗口垂下来的长辫子，一直往下拉到底'],
  share: '没有钥匙，也没有梯子，你能见到她吗？',
};
