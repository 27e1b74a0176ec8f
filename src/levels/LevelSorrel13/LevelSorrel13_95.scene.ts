import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

// biome-ignore format: as they lie
const pictures = [
  'apple', 'shuttlecock', 'money',
  'clock', 'expression', 'chicken',
  'clock', 'apple', 'expression',
  'chicken', 'money', 'shuttlecock',
];
/** The hen that goes as a duck. */
const MASKED = 9;

const beak = sprite('mouseSpr', 'duckmouth', { at: [0, -18], leastGrip: 80 });

const tile = (picture: string, index: number): Plan =>
  sprite(
    picture,
    'box',
    { at: [((index % 3) - 1) * 180, 261 - Math.floor(index / 3) * 172 - 63], depth: index === MASKED ? 1 : 0 },
    sprite('node', picture),
    ...(index === MASKED ? [beak] : []),
  );

export default levelScene(
  '两两配对，全部消掉',
  sprite('', 'board', { at: [0, -60] }),
  sprite('party', 'party', { at: [0, -60], active: false }),
  node('layer', {}, ...pictures.map(tile)),
);

export const texts: LevelTexts = {
  win: '原来鸭子是小鸡扮的！',
  over: '配错一对，别的也跟着散伙',
  tips: ['鸭子头上怎么长着鸡冠？', '先把“鸭子”的扁嘴拖走，再点它和小鸡配对'],
  share: '最后这两个，怎么也配不上对？',
};
