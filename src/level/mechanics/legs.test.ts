import { expect, test } from 'vitest';
import { nodeAt } from '../../engine/scenes.ts';
import { atOnce, drag, hold, play, wait } from '../../engine/testing/play.ts';
import { openLevel } from '../testing/openLevel.ts';

test('however the legs are pushed in or pulled out, the feet stand on the ground', async () => {
  await openLevel('LevelSorrel13_32');
  const [person, legs] = ['boyNode', 'boy3_2'].map(name => nodeAt(name)!);
  const soles = () => Math.round(person.y + legs.y);
  const ground = soles();
  const standsWith = async (...move: Parameters<typeof drag>) => {
    await play(drag(...move), wait(0.5));
    expect(soles()).toBe(ground);
    return Math.round(legs.y);
  };
  expect(await standsWith('footNode', [0, 120])).toBe(105);
  // Out, and aside in one go.
  expect(
    await standsWith('footNode', [
      [0, -70],
      [90, 0],
    ]),
  ).toBe(35);
  expect(await standsWith('boyNode', [0, -90])).toBe(105);
});

test('a second finger on the feet takes nobody along', async () => {
  const level = await openLevel('LevelSorrel13_32');
  await play(atOnce(hold('footNode', 1), drag('footNode', [120, 0])));
  expect(level.loseTime).toBe(0);
});
