import { beforeAll, expect, test, vi } from 'vitest';
import { prefabs } from '../../engine/scenes.ts';
import { drag, hold, play, tap, tilt, wait } from '../../engine/testing/play.ts';
import { until } from '../../engine/testing/waiting.ts';
import { LevelPlayedResultType } from '../../level/LevelPlayedResultType.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { solve } from '../../level/testing/solve.ts';

const keys = 'levels/LevelTipsCards';
/** They stand in the corner as soon as a level opens. */
beforeAll(() => {
  prefabs.ask(keys);
  return until(() => prefabs.at(keys));
});

solve({
  Level_9: { wrong: [tap('key8'), tap('ok')], win: [wait(0.3), tap('key')] },
  Level_10: { wrong: [tap('button0'), tap('button2')], win: [tap('button1'), wait(0.3), tap('button4')] },
  Level_24: { wrong: drag('curtain', 'boy'), win: hold('boy', 1.7), or: [tilt('face'), wait(0.6)] },
  Level_27: { wrong: [wait(4.3), tap('button2')], win: drag('hinder', [0, 220]) },
});

test('Level_24: who lets go of him too early sees that this was it', async () => {
  const level = await openLevel('Level_24');
  const face = vi.spyOn(level, 'showErrorSprite');
  await play(hold('boy', 0.7));
  expect([face.mock.calls.length, level.playedResultType]).toEqual([1, LevelPlayedResultType.Lose]);
});
