/*
 * Checks where the button to the other games stands and where it leads: in a level, on the panel
 * after its end, and on the hub. Each test opens a scene with chosen saved values and then looks
 * nodes up by name.
 */
import { expect, test } from 'vitest';
import { LevelOrders } from '../core/LevelOrder.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { events } from '../engine/events.ts';
import { nodeAt } from '../engine/scenes.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { play, tap, wait } from '../engine/testing/play.ts';
import { sees, until } from '../engine/testing/waiting.ts';
import { arrive, visit } from '../hub/testing/visit.ts';
import { theLevel } from '../level/mechanics/acts.ts';

const { Instance: online, Event } = OnlineConfig;

/** For somebody whose household has no news. */
async function openLevel(level: number, more: Record<string, string> = {}) {
  // What a test passes in comes last, so it can replace these defaults.
  const kept = { currentHeroIDKey: '24', currentHouseIDKey: '23', wifeNumTipsKey: '20', ...more };
  const notices = await visit(LevelOrders.LevelOrder.getLevelClassFileByLevel(level)!, { kept });
  // The bar may come later than the scene, and the tests look for their button as soon as this
  // returns.
  await until(() => nodeAt('LevelTopBar'));
  return notices;
}

test('it stands in levels from the 40th on', async () => {
  await openLevel(39);
  expect(nodeAt('moreGameButton')!.active).toBe(false);
});

// With nothing kept, the way on stays shut and one notice is given; with the kept value it opens
// without a word.
test.each<{ older: string; kept: Record<string, string>; opens: boolean; said: string[] }>([
  { older: 'locked', kept: {}, opens: false, said: ['带锁的玩法，看视频就能抢先玩'] },
  { older: 'open', kept: { lastLevel2_5: '1' }, opens: true, said: [] },
])('it leads to the hub, where older chapters that are $older cover the way on: $opens', async row => {
  const notices = await openLevel(40, row.kept);
  await play(tap('moreGameButton'));
  await arrive('StartScene');
  // The list of notices was handed out before the tap, so it also holds what has been said since.
  expect([nodeAt('subButtons')!.alive, notices]).toEqual([row.opens, row.said]);
});

test.each([
  { end: 'win', level: 29, shown: false },
  { end: 'win', level: 30, shown: true },
  { end: 'lose', level: 30, shown: false },
] as const)('after a $end in level $level it is shown: $shown', async ({ end, level, shown }) => {
  await openLevel(level);
  theLevel().hasMoreOpportunitiesPlay = false;
  // Calls win or lose by the row's name, after which the result panel has to come up before
  // anything is checked.
  theLevel()[end](0.1);
  await sees('LevelPlayedResult/container');
  // After a win the panel's own node is hidden at 29 and shown at 30, while the level's button is
  // gone altogether.
  expect([nodeAt('moreGameNode')!.active, nodeAt('moreGameButton')]).toEqual([shown, undefined]);
});

test('on the hub it stands when a file says so', async () => {
  await visit('StartScene', { kept: { lastLevel2_5: '1' } });
  await until(() => nodeAt('moreGamesBtnNode'));
  expect(nodeAt('moreGamesBtnNode')!.active).toBe(false);
  // The setting changes first and the event follows, so whoever listens finds the new value.
  meanwhile(online, { peripheralShowMoreGame: true });
  events.emit(Event.Update);
  await play(wait(0.5), tap('moreGamesBtnNode'), wait(0.6));
  expect(nodeAt('subButtons')!.alive).toBe(true);
});
