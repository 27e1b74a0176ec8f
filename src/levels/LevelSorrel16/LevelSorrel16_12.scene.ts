import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Whose nose is on the line has arrived. */
const NOSE: [number, number] = [0.95, 0.5];

export default levelScene(
  '海龟游得慢，帮它赢一回',
  sprite('', 'forest', { at: [0, -60] }),
  sprite('runway', 'runway', { at: [0, -122] }),
  sprite('winPlace', 'winPlace', { at: [205, -122] }),
  sprite('rabbit', 'rabbit1', { at: [-125, -12], anchor: NOSE, leastGrip: 240 }),
  sprite('tortoise', 'tortoise1', { at: [-125, -190], anchor: NOSE }),
  sprite('bt', 'bt', { at: [0, -358] }, caption('预备，游！', { fontSize: 42, color: '#fff' })),
);

export const texts: LevelTexts = {
  win: '慢慢游，海龟也拿第一！',
  over: '小鱼直吐泡泡：太轻松啦',
  tips: ['小鱼游得飞快，谁能让它停一停？', '点“预备，游！”，马上拉住小鱼别松手，等海龟到终点'],
  share: '和小鱼比游泳，海龟有机会吗？',
};
