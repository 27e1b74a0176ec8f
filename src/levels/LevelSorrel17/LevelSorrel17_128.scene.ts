import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Where the water closes around each of them. */
const spots: [number, number][] = [
  [-190, 40],
  [0, 74],
  [192, 30],
  [186, -180],
];

export default levelScene(
  '四片鳍围过来，谁来救他？',
  sprite('bg', 'bg', { at: [0, -60] }),
  ...spots.map((at, index) => sprite(`fin${index + 1}`, 'fin', { at, anchor: [0.5, 0], in: 'finArr' })),
  ...spots.map((at, index) =>
    index === 2
      ? sprite('dolphin', 'dolphin', { at, anchor: [0.5, 0], active: false, in: 'fishArr' })
      : sprite(`shark${index + 1}`, 'shark', { at, anchor: [0.5, 0], active: false, in: 'fishArr' }),
  ),
  sprite('boy', 'boy', { at: [-90, -275] }),
);

export const texts: LevelTexts = {
  win: '海豚专车，接他上岸！',
  over: '他扑腾半天，还在原地打转',
  tips: ['露出鳍的，全都是鲨鱼吗？', '点开每片鳍，把海豚拖到他身边'],
  share: '满海都是鳍，你敢点哪一片？',
};
