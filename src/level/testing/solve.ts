import { expect, test, vi } from 'vitest';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { Hand } from '../../engine/testing/hand.ts';
import { inTurn, type Move, onSlowDisplay, play, playWith, restThumb, wait } from '../../engine/testing/play.ts';
import { within } from '../../engine/testing/waiting.ts';
import { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { openLevel } from './openLevel.ts';
import { settled } from './settled.ts';

interface Play {
  /** The shortest way to solve it. */
  win: Move | Move[];
  /** Another way, which players find just as good. */
  or?: Move | Move[];
  /** A wrong move that it warns against; the level must bear it, and half a second later it can be won. */
  wrong?: Move | Move[];
  /** So many seconds the rule itself plays the wrong move out, like a race, before anything else can be done. */
  playsOut?: number;
  /**
   * A thing may be dropped so many pixels beside the middle of its target, and rubbed by a finger that lands so many beside
   * it; fewer where the rule asks for more care.
   */
  beside?: number;
  /** The way to the win takes moves that count as wrong, 'silently' when no face says so. Without this, it must take none. */
  costly?: true | 'silently';
  /** Any touch sets it going, so that no thumb can rest on the screen. */
  thumb?: false;
}

/** Where others take hold of a thing, and on which side of its target they drop it. */
const sides = [
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
];

/** A row for each level: `LevelPell8_1: { wrong: tap('head'), win: drag('hair2', [0, 300]) }`. */
export function solve(levels: Record<string, Play>) {
  test.each(Object.entries(levels))('%s', async (name, row) => {
    const { win, or, wrong, playsOut = 0.5, beside = 40, costly, thumb = true } = row;
    keepIn(memoryStore(settled));
    let level = await openLevel(name);
    if (wrong) {
      const fail = inTurn(...[wrong].flat(), wait(playsOut));
      await play(fail);
      const isShown = !level.loseTime;
      expect(await within(5, () => level.loseTime > 0), 'the wrong move counts').toBe(true);
      expect(level.playedResultType).not.toBe(LevelPlayedResultType.Win);
      const isLost = level.playedResultType === LevelPlayedResultType.Lose;
      if (isLost || isShown) level = await openLevel(name);
      // Nobody has to wait until the show of it is over.
      if (isShown && !isLost) await play(fail);
    }
    const isWonBy = async (hand: Hand, way = win) => {
      await playWith(hand, ...[way].flat());
      // Whoever leaves it while the story goes on has won it.
      if (!(await within(1.3, () => level.isAnswered))) return false;
      // That may take a while before it tells.
      return within(10, () => level.playedResultType === LevelPlayedResultType.Win);
    };
    const steady = new Hand();
    const { loseTime } = level;
    const face = vi.spyOn(level, 'showErrorSprite');
    expect(await isWonBy(steady), 'the level is won').toBe(true);
    if (!costly) expect(level.loseTime, 'no right move counts as a wrong one').toBe(loseTime);
    if (costly === 'silently') {
      expect(level.loseTime, 'a right move counts').toBeGreaterThan(loseTime);
      expect(face, 'no right move is met with a puzzled face').not.toHaveBeenCalled();
    }
    // What it looks like once it is won has to be there as well.
    await play(wait(2));
    if (or) {
      level = await openLevel(name);
      expect(await isWonBy(new Hand(), or), 'the level is won the other way, too').toBe(true);
    }
    for (const side of steady.hasDragged ? sides : [undefined]) {
      level = await openLevel(name);
      if (thumb) await play(restThumb);
      const grip =
        side && `, things gripped towards ${side.x}:${side.y} and dropped ${beside} px to that side of their targets`;
      const isWon = await onSlowDisplay(() => isWonBy(new Hand(side, beside)));
      expect(isWon, `won at 20 pictures a second, with a thumb at rest${grip ?? ''}`).toBe(true);
    }
  });
}
