import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The same face, in several places of the box: columns and lines are counted from its middle. */
const faces = (expression: number, ...places: [column: number, line: number][]) =>
  places.map(([column, line]) =>
    sprite('', `expression_${expression}`, { at: [column * 134, line * 134], leastGrip: 120 }),
  );

export default levelScene(
  '十秒内，把一样的表情配成对',
  sprite('', 'booth', { at: [0, -60] }),
  sprite(
    'box',
    'box',
    { at: [-58, 74] },
    node('', {}, ...faces(1, [-1, 1], [1, 0])),
    node('', {}, ...faces(2, [0, 0]), sprite('role', 'role', { at: [248, -334] })),
    node('', {}, ...faces(3, [0, 1], [-1, -1])),
    node('', {}, ...faces(4, [1, 1], [0, -1])),
    node('', {}, ...faces(5, [-1, 0], [1, -1])),
  ),
  sprite(
    '',
    'stopwatch',
    { at: [-170, -270] },
    label('time', '10', { fontSize: 64, bold: true, color: '#6b4226', at: [0, -14] }),
  ),
);

export const texts: LevelTexts = {
  win: '最后一张，和她本人一对！',
  over: '表情们吵着要找伴儿',
  tips: ['盒子里有九张，剩下的一张和谁一样？', '一样的两张依次点，最后点剩下的一张，再点盒子外的小姑娘'],
  share: '九张大头贴，怎么配成五对？',
};
