import { expect, test, vi } from 'vitest';
import { distance } from '../engine/geometry.ts';
import { nodeAt } from '../engine/scenes.ts';
import { cutOff, drag, hold, type Move, play, tap, wait } from '../engine/testing/play.ts';
import { within } from '../engine/testing/waiting.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { openLevel } from '../level/testing/openLevel.ts';

const { Lose, Win } = LevelPlayedResultType;

test.each<[level: string, Move]>([
  ['LevelPell1_17', tap('man1')],
  ['LevelPell2_4', tap('badboy')],
  ['LevelPell5_143', drag([-150, 80], [300, 0])],
  ['LevelPell8_53', tap('line')],
  ['LevelPell8_96', tap([-112, 30])],
])('%s tells whoever has lost it, though his finger was taken away', async (name, move) => {
  const level = await openLevel(name);
  await play(cutOff(move));
  expect(await within(5, () => level.playedResultType === Lose)).toBe(true);
});

test.each<[level: string, before: Move[], dropped: Move, win: Move[]]>([
  ['LevelPell8_23', [], drag('grass_wolf', 'wolf'), [drag('sheep', 'wolf')]],
  ['LevelPell8_44', [], drag('gifts/0', 'gifts/3'), [drag('gifts/0', 'gifts/6')]],
  [
    'LevelPell8_47',
    Object.entries({ 0: 3, 2: 1, 5: 0, 7: 2, 8: 2 }).map(([cell, kind]) => drag(`answers/${kind}`, `boxs/${cell}`)),
    drag('answers/0', 'boxs/9'),
    [drag('answers/3', 'boxs/9')],
  ],
  ['LevelPell8_53', [], drag('desk', [0, 10]), [drag('desk', [0, 30])]],
  [
    'LevelPell8_114',
    [drag('brick_2', 'role')],
    drag('cats', 'brick_2'),
    [drag('brick_3', 'brick_2'), drag('cats', 'brick_3')],
  ],
])('%s takes nothing for dropped that a call took out of the hand', async (name, before, dropped, win) => {
  const level = await openLevel(name);
  await play(...before, cutOff(dropped), ...win);
  expect(await within(5, () => level.playedResultType === Win)).toBe(true);
});

test.each<[level: string, before: Move[], dropped: Move]>([
  ['LevelPell12_1', [tap('girl_1')], drag('girl_1', [0, 60])],
  ['LevelSorrel13_9', [], drag('ball0', [0, -100])],
  ['LevelPell6_8', [], hold('rightBox', 1.4)],
  ['LevelPell8_21', [], tap('fire_1')],
  ['LevelPell8_80', [], tap('cannonParent')],
  ['LevelIP2_21', [], tap('girl')],
])('%s is not puzzled by what a call has cut short', async (name, before, dropped) => {
  const level = await openLevel(name);
  const face = vi.spyOn(level, 'showErrorSprite');
  await play(...before, cutOff(dropped), wait(1.5));
  expect([face.mock.calls.length, level.loseTime]).toEqual([0, 0]);
});

test('LevelPell6_33: the bomb that a call took out of the hand lies on its pan again', async () => {
  const level = await openLevel('LevelPell6_33');
  const bomb = nodeAt('scales_2/1/0')!;
  const before = bomb.worldPoint();
  await play(cutOff(drag([180, 40], [-100, -200])), wait(1));
  expect(distance(before, bomb.worldPoint())).toBeLessThan(10);
  expect([bomb.parent!.name, level.isUndecided]).toEqual(['right', true]);
});
