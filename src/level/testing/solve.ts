import { expect, test } from 'vitest';
import { frame, inTurn, type Move, play, wait } from '../../engine/testing/play.ts';
import { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { openLevel } from './openLevel.ts';

interface Play {
  /** The shortest way to solve it. */
  win: Move | Move[];
  /** A wrong move that it warns against; the level must bear it and can be won after it. */
  wrong?: Move | Move[];
}

/** Winning animations may take a while before they tell. */
async function until(isSo: () => boolean, seconds: number) {
  for (let left = seconds * 60; left > 0 && !isSo(); left--) await frame();
  return isSo();
}

/** A row for each level: `LevelPell8_1: { wrong: tap('head'), win: drag('hair2', [0, 300]) }`. */
export function solve(levels: Record<string, Play>) {
  test.each(Object.entries(levels))('%s', async (name, { win, wrong }) => {
    let level = await openLevel(name);
    if (wrong) {
      await play(inTurn(...[wrong].flat()));
      expect(await until(() => level.loseTime > 0, 5), 'the wrong move counts').toBe(true);
      expect(level.playedResultType).not.toBe(LevelPlayedResultType.Win);
      if (level.playedResultType === LevelPlayedResultType.Lose) level = await openLevel(name);
      else await play(wait(1));
    }
    await play(inTurn(...[win].flat()));
    expect(await until(() => level.playedResultType === LevelPlayedResultType.Win, 10), 'the level is won').toBe(true);
  });
}
