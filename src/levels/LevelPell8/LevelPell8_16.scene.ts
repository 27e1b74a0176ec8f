import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '轰！把这颗炸弹点着',
  sprite('desert', 'desert', { at: [0, -60] }),
  sprite('bat', 'bat', { at: [-170, 122] }),
  sprite('bomb', 'bomb', { at: [140, -110] }, node('fuse', { at: [88, 134], size: [44, 30] })),
  sprite('spark', 'spark', { at: [245, 20], active: false }),
  node('box_1', { at: [-75, -310], size: [250, 150] }, sprite('', 'tray', { at: [0, 10] }), sprite('', 'box_1')),
  sprite('box_2', 'box_2', { at: [-115, -310], active: false }, node('collider_2', { at: [40, -54], size: [230, 50] })),
  sprite(
    'match',
    'match',
    { at: [-180, -210], rotation: 78, active: false, leastGrip: 100 },
    node('collider', { at: [0, 76], size: [34, 40] }),
    sprite('fire', 'fire', { at: [-44, 92], rotation: -78, active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '火柴擦着了，引线也着啦！',
  over: '炸弹笑嘻嘻：等你半天啦',
  tips: ['火柴盒往左歪一歪会怎样？盒边又有什么用？', '把手机向左横过来，拖着火柴擦过盒边，别松手，再碰引线'],
  share: '火柴都拿不出来，怎么点炸弹？',
};
