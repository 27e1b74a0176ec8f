/*
 * Plays moves of two fingers and checks what they resize, and when they count as a pinch or a
 * spread. The zoom tests compare scales and told words. The others expect silence, since the
 * fingers fall short of one of the conditions for parting or closing.
 */
import { expect, test } from 'vitest';
import { atOnce, drag, inTurn, type Move, pinch, play, spread, type Way, wait } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { tap } from './tap.ts';
import { pinch as whenPinched, spread as whenSpread, zoom } from './twoFingers.ts';

test.each([
  ['grows', 0.4, 0.95, spread('other', 60, 110), spread('other', 60, 110)],
  ['shrinks', 1, 0.4, pinch('other', 90, 50), pinch('other', 90, 50)],
])('what %s until it is large or small enough stays so', async (_, scale, until, little, more) => {
  const { thing, other, told, tell } = await openThings();
  thing.scale = scale;
  // The fingers are on the other node while this one changes. Growing from 0.4 by at most 110/60
  // gives about 0.73, short of 0.95; the second spread passes it, and from then on the size is
  // fixed.
  zoom(thing, { by: other, least: 0.3, until, zoomed: () => tell('done') });
  await play(little);
  expect(told()).toBe('');
  await play(more);
  const size = thing.scale;
  await play(spread('other', 60, 90), pinch('other', 90, 60));
  expect([told(), thing.scale]).toEqual(['done', size]);
});

test('two fingers mean the thing between them, though one of them lies on its neighbour', async () => {
  const { thing, other, told, tell } = await openThings();
  for (const each of [thing, other]) zoom(each, { until: 0.5, zoomed: () => tell(each.name) });
  // The middle between the two landing points is on the thing, so its zoom is chosen even for the
  // finger that lies on the neighbour.
  await play(pinch('thing', 340, 60));
  expect([told(), other.scale]).toEqual(['thing', 1]);
});

test('fingers that have not come near enough have tapped on nothing', async () => {
  const { level, thing, told, tell } = await openThings();
  whenPinched(level.node, () => tell('pinched'));
  tap(thing, () => tell('tapped'), { at: 'end', shared: true });
  // The fingers end nearer than the 200 that a pinch asks for, but neither has come further than
  // the 50 it has to travel.
  await play(pinch('thing', 90, 60));
  expect(told()).toBe('');
});

/** Far to this side, and back by a tremble. */
const inwards = (way: number): Way[] => [
  [way, 0],
  [-way / 40, 0],
];

// In the first row the gap grows from 260 to 262, less than the 30 that count as meant. In the
// last it shrinks from 300 to 140 and trembles back to 144, still far below where it began.
test.each<[string, Move]>([
  ['carry something aside', atOnce(drag([-130, 0], [100, 0]), drag([130, 0], [102, 0]))],
  [
    'carry on what one of them has brought here',
    atOnce(
      drag(
        [0, 0],
        [
          [-200, 0],
          [0, 0],
          [62, 0],
        ],
        0.9,
      ),
      inTurn(
        wait(0.35),
        drag(
          [100, 0],
          [
            [0, 0],
            [60, 0],
          ],
          0.55,
        ),
      ),
    ),
  ],
  ['pinch, and tremble in the end', atOnce(drag([-150, 0], inwards(80)), drag([150, 0], inwards(-80)))],
])('fingers that %s spread nothing', async (_, move) => {
  const { level, told, tell } = await openThings();
  // With 0 any gap is wide enough, so what has to keep this silent is how the gap changes once
  // both fingers are there.
  whenSpread(level.node, () => tell('spread'), { distance: 0 });
  await play(move);
  expect(told()).toBe('');
});
