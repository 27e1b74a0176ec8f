/*
 * Plays the gestures that bring hidden chapters to light in a whole StartScene, next to near
 * misses that must find nothing. Each case visits the scene with some chapters already found,
 * plays one move, and looks at the chapter's button, the notices and whatever else the touches
 * might have set off.
 */
import { expect, test } from 'vitest';
import { nodeAt, sceneName } from '../engine/scenes.ts';
import { atOnce, drag, hold, inTurn, type Move, play, rub, wait } from '../engine/testing/play.ts';
import { until } from '../engine/testing/waiting.ts';
import { pressed, reachOlder, visit } from './testing/visit.ts';

const found = (...chapters: number[]) =>
  Object.fromEntries(chapters.map(chapter => [`StartScene.btnLevelOrder${chapter}Active`, '1']));
/**
 * Two fingers, the second coming later by "apart" and leaving before the first. With 0.6 it holds
 * from 0.6 to 1.0 while the first holds until 1.2; without a number it starts at 0.02.
 */
const both = (one: string, other: string, apart = 0) =>
  atOnce(hold(one, 1.2), inTurn(wait(apart || 0.02), hold(other, 1 - apart)));
const levelOrderActiveControl = {
  ...Object.fromEntries([24, 25, 26, 28, 29].map(chapter => [`levelOrder${chapter}`, { useEasterEggOperation: 1 }])),
  levelOrder27: { useEasterEggOperation: 1, activeState: 1 },
};

/**
 * Twenty strokes to and fro, 70 to the left and then 70 to the right, so the finger ends where it
 * began.
 */
const strokes = Array.from({ length: 20 }, (_, index): [number, number] => [index % 2 ? 70 : -70, 0]);

// "known" lists the chapters found beforehand, because their buttons are what the move takes hold
// of. Rubbing needs 80 steps, which a rub of 1.5 reaches and one of 1 doesn't.
test.each<{ chapter: number; what: string; move: Move; known?: number[]; finds?: boolean }>([
  { chapter: 24, what: 'dragged', move: drag('btnLevelOrder23', 'wifeLayer(other)'), finds: true },
  { chapter: 24, what: 'dragged elsewhere', move: drag('btnLevelOrder23', 'house') },
  { chapter: 25, what: 'held', move: both('btnLevelOrder24', 'hero', 0.6), known: [24], finds: true },
  { chapter: 25, what: 'held with the house', move: both('btnLevelOrder24', 'house'), known: [24] },
  { chapter: 26, what: 'held', move: both('btnLevelOrder25', 'house'), known: [25], finds: true },
  { chapter: 27, what: 'held', move: both('btnLevelOrder26', 'wifeLayer(other)'), known: [26], finds: true },
  { chapter: 28, what: 'held', move: both('btnLevelOrder26', 'btnLevelOrder27'), known: [26, 27], finds: true },
  { chapter: 28, what: 'held later', move: both('btnLevelOrder26', 'btnLevelOrder27', 0.5), known: [26, 27] },
  { chapter: 29, what: 'rubbed', move: rub('easterEggLevelOrder29ActiveToucher', 1.5), finds: true },
  { chapter: 29, what: 'rubbed along its eaves', move: drag([-190, 38], strokes, 1.5), finds: true },
  { chapter: 29, what: 'hardly rubbed', move: rub('easterEggLevelOrder29ActiveToucher', 1) },
])('chapter $chapter, $what: $finds', async ({ chapter, move, known = [], finds = false }) => {
  const notices = await visit('StartScene', {
    kept: { currentHeroIDKey: '1', ...found(...known) },
    tuned: { levelOrderActiveControl },
  });
  // The spot to be rubbed for chapter 29 lies inside growSystem, so no move may start before that
  // is there.
  await until(() => nodeAt('growSystem'));
  await reachOlder('btnLevelOrder23');
  await play(move, wait(0.2));
  expect([nodeAt(`btnLevelOrder${chapter}`)!.active, notices.length]).toEqual([finds, finds ? 1 : 0]);
  // A gesture must not count as a click as well: no other scene, no locker and no pressed button.
  expect([sceneName(), nodeAt('NewLevelOrderLocker'), ...pressed()]).toEqual(['StartScene', undefined]);
});
