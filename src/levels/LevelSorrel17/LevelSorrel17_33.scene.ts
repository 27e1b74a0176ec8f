import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The crowd, row by row; their sleeves fade into the dark. */
const places: [number, number][] = [
  [-212, -44],
  [-72, -32],
  [72, -32],
  [212, -44],
  [-146, -168],
  [0, -156],
  [146, -168],
  [-212, -292],
  [-72, -284],
  [72, -284],
  [212, -292],
];

export default levelScene(
  '演唱会上，谁举错了手？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('singer', 'singer', { at: [0, 176] }),
  node('mainLayer', {}, ...places.map((at, index) => sprite(`hand${index + 1}`, 'hand', { at }))),
);

export const texts: LevelTexts = {
  win: '大家举左手，就它举右手！',
  over: '这只手和大家举得一样整齐',
  tips: ['大拇指都朝哪边？', '找到大拇指朝另一边的那只手，点它'],
  share: '这么多手，哪只举错了？',
};
