import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Where the seven matches of a digit lie: x, y, and how far they are turned. */
const places = {
  top: [0, 122, 90],
  middle: [0, 0, 90],
  bottom: [0, -122, 90],
  upperLeft: [-61, 61, 0],
  upperRight: [61, 61, 180],
  lowerLeft: [-61, -61, 0],
  lowerRight: [61, -61, 180],
} as const;

/** The middles of the hour, the tens and the ones. */
const digits = { hour: -187, tens: 13, ones: 189 };

const place = (digit: keyof typeof digits, where: keyof typeof places) => {
  const [x, y, rotation] = places[where];
  return { at: [digits[digit] + x, y] as [number, number], rotation };
};

const match = (...where: Parameters<typeof place>) => sprite('', 'match', place(...where));
const gap = (name: string, ...where: Parameters<typeof place>) => node(name, { ...place(...where), size: [80, 80] });

const clock: [number, number] = [0, 123];

export default levelScene(
  '移两根火柴，变成四点半',
  sprite('', 'classroom', { at: [0, -60] }),
  sprite('pupils', 'waiting', { at: [0, -276] }),
  sprite('', 'clock', { at: [0, 110] }),
  node(
    'matchs',
    { at: clock },
    match('hour', 'top'),
    match('hour', 'upperLeft'),
    match('hour', 'upperRight'),
    match('hour', 'middle'),
    match('hour', 'bottom'),
    match('hour', 'lowerRight'),
    match('tens', 'top'),
    match('tens', 'upperRight'),
    match('tens', 'lowerRight'),
    match('ones', 'top'),
    match('ones', 'upperLeft'),
    match('ones', 'upperRight'),
    match('ones', 'lowerLeft'),
    match('ones', 'lowerRight'),
    match('ones', 'bottom'),
  ),
  node('gaps', { at: clock }, gap('collider_1', 'tens', 'middle'), gap('collider_2', 'tens', 'bottom')),
);

export const texts: LevelTexts = {
  win: '四点半，丁零零放学啦！',
  over: '同学们盯着钟，凳子都坐热了',
  tips: ['四点半是4:30，跟钟上差在哪几根？', '把9最上和最下的火柴，拖到7的中间和最下'],
  share: '移两根火柴就能放学，你会吗？',
};
