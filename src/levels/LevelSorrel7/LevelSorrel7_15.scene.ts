import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '王子病了，点一点良药',
  sprite(
    'pharmacy',
    'pharmacy',
    { at: [0, -60] },
    node('proverb', { in: 'words', at: [-160, 305], size: [240, 80] }),
    sprite('complaint', 'complaint', { in: 'words', at: [192, 283] }),
  ),
  sprite('boy', 'boy1', { at: [31, -23] }, node('mouthCheckNode', { at: [0, 78], size: [100, 84] })),
  sprite('medicine1', 'medicine1', { at: [-236, 91] }),
  sprite('medicine2', 'medicine2', { at: [-138, 91] }),
  sprite('medicine3', 'medicine3', { at: [-236, -81] }),
  sprite('medicine4', 'medicine4', { at: [-138, -81] }),
  sprite(
    'girl',
    'girl',
    { at: [210, -130] },
    sprite('girlHand', 'girlHand', { at: [-28, 4], anchor: [0.5, 0.91], rotation: 14 }),
    node('handCheckNode', { at: [-42, -65], size: [90, 150] }),
  ),
  sprite('odor', 'odor', { at: [40, 20], active: false }),
  sprite('face', 'face1', { at: [31, 95], active: false }),
);

export const texts: LevelTexts = {
  win: '良药苦口，苦的就是他的口！',
  over: '王子哼着哼着，哼成了小曲',
  tips: ['甜、酸、辣、咸都不苦，哪里是苦的？', '点王子的嘴'],
  share: '四罐药都不苦，良药在哪儿？',
};
