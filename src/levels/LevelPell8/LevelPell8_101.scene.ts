import { drawing } from '../../engine/drawing.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

type Spot = [x: number, y: number];

const MIDDLE = -5;
const RADIUS = 250;
const corners = [0, 1, 2, 3, 4].map((index): Spot => {
  const angle = (index * 2 * Math.PI) / 5;
  return [RADIUS * Math.sin(angle), MIDDLE + RADIUS * Math.cos(angle)];
});
/** Half way between two lanterns, no other way is near. */
const between = (one: Spot, other: Spot): Spot => [(one[0] + other[0]) / 2, (one[1] + other[1]) / 2];
const ways = corners.flatMap((corner, index) => corners.slice(index + 1).map(other => between(corner, other)));

export default levelScene(
  '一笔连完，不走回头路',
  sprite('', 'night', { at: [0, -60] }),
  sprite('line', 'line', { at: [0, MIDDLE] }),
  sprite('role', 'role', { at: [0, -329] }),
  drawing('graphics'),
  node('points', {}, ...ways.map(at => sprite('', 'point', { at }))),
  node('redPoints', {}, ...corners.map(at => sprite('', 'red', { at }))),
  sprite('button', 'button', { active: false }, node('tip', { size: [32, 32] })),
);

export const texts: LevelTexts = {
  win: '满天的灯都亮啦！',
  over: '这条路走过了，线断了',
  tips: ['先走最外圈，还是先走里面的星星？', '别松手，先沿外圈画回起点，再画里面的五角星'],
  share: '五盏灯笼十条路，你能一笔连完吗？',
};
