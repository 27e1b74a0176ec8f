import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Where the things belong in the suitcase, and where they lie on the bed. */
const things: { slot: [number, number]; at: [number, number] }[] = [
  { slot: [-185, 78], at: [0, -175] },
  { slot: [-45, 78], at: [218, -180] },
  { slot: [80, 88], at: [-222, -330] },
  { slot: [200, 92], at: [118, -185] },
  { slot: [-206, -70], at: [180, -330] },
  { slot: [-101, -70], at: [-118, -180] },
  { slot: [4, -62], at: [60, -335] },
  { slot: [207, -66], at: [-222, -180] },
  { slot: [107, -70], at: [-85, -335] },
];

export default levelScene(
  '收拾行李，一件都不许重叠',
  sprite('bed', 'bed', { at: [0, -60] }),
  sprite('box', 'box', { at: [0, 92] }, ...things.map(({ slot }) => node('slot', { at: slot, size: [84, 84] }))),
  ...things.map(({ at }, index) => sprite(`thing${index + 1}`, `thing${index + 1}`, { at, in: 'thingArr' })),
);

export const texts: LevelTexts = {
  win: '箱子一扣，出发！',
  over: '箱子饿着肚子，等你喂饱它',
  tips: ['箱子的衬里上印着什么？', '把每件东西拖到箱子里自己的印子上'],
  share: '九件行李，你装得进去吗？',
};
