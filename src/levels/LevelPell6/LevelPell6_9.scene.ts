import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他们想抱一抱，怎么办？',
  sprite('', 'canyon', { at: [0, -60] }),
  sprite('water', 'water', { at: [0, -361] }),
  sprite('mountain_1', 'mountain', { at: [-170, -242] }),
  sprite('mountain_2', 'mountain', { at: [170, -242], scale: [-1, 1] }),
  node('rightCollider', { at: [0, -160], size: [120, 320] }),
  sprite('', 'pebble', { at: [-252, -67] }),
  sprite('mountain2', 'mountain2', { at: [-208, 5] }),
  sprite('umbrella', 'umbrella', { at: [212, -8] }),
  sprite('', 'ledge', { at: [190, -270] }),
  sprite('branch', 'branch', { at: [190, -230] }),
  sprite('girl1', 'girl1', { at: [-112, 22] }),
  sprite('boy1', 'boy1', { at: [112, 22] }),
  sprite('kiss', 'kiss', { at: [0, 62], active: false }),
);

export const texts: LevelTexts = {
  win: '路通了，抱抱也到了！',
  over: '他喊“抱抱”，山谷也喊“抱抱”',
  tips: ['哪块石头好像有点松动？', '把左边的大石头拖进山谷里'],
  share: '隔着山谷，他们怎么才能抱到？',
};
