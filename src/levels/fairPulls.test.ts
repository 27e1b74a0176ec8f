/*
 * Pulls each thing that can be dragged a short way and then a longer way, and fails a level that
 * takes time for the short pull but not for the long one. The wrapped drag mechanic notes in
 * shared state when a drop hits, which lets a measurement tell a success from a stray pull. One
 * open level serves many pulls and is replaced once its game is over.
 */
import { expect, test, vi } from 'vitest';
import { centre, samePoint } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { atOnce, drag, inTurn, play, wait } from '../engine/testing/play.ts';
import type { Level } from '../level/Level.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { everyLevel } from '../level/testing/everyLevel.ts';
import { openLevel } from '../level/testing/openLevel.ts';
import { now } from '../level/testing/things.ts';

/** Whether a drop has reached what it was meant for. */
const drops = vi.hoisted(() => ({ hasHit: false }));

// Vitest lifts this call above the imports, which is why the state it writes to has to come from
// vi.hoisted. The flag is set before the level's own hit runs, so it holds even if that handler
// ends the level.
vi.mock(import('../level/mechanics/drag.ts'), async original => {
  const { drag, ...others } = await original();
  return {
    ...others,
    drag(node, goal, hit, how) {
      const told: typeof hit = (event, found) => {
        drops.hasHit = true;
        hit(event, found);
      };
      drag(node, goal, told, how);
    },
  };
});

const things = (level: Level) => [...level.node.branch()].filter(node => node.alive && node.hears('touchmove'));

/** Whether it is a wrong move to pull the thing so far. Nobody minds when it doesn't go along, or has reached something. */
async function isWrong(level: Level, thing: Node, far: number) {
  const { x, y } = centre(thing.worldBox);
  // Both are read before the pull, as the values to compare with afterwards.
  const [home, { loseTime }] = [thing.position, level];
  let follows = false;
  const watch = now(() => {
    follows = !samePoint(thing.position, home);
  });
  drops.hasHit = false;
  // The way goes equally right and up, so its length is about 0.99 of far: 20 becomes 14 by 14,
  // and 45 becomes 31.5 by 31.5.
  const pull = drag([x - AREA.width / 2, y - AREA.height / 2], [0.7 * far, 0.7 * far], 0.1);
  await play(atOnce(pull, inTurn(wait(0.1), watch)), wait(0.2));
  const isGood = drops.hasHit || level.playedResultType === LevelPlayedResultType.Win;
  // Undefined means that the pull says nothing about fairness. The caller compares strictly with
  // true and false, so such a pull counts for neither side.
  return follows && !isGood ? level.loseTime > loseTime : undefined;
}

test.each(everyLevel)('%s minds a gentle pull no more than a long one', async name => {
  let level = await openLevel(name);
  // The thing is looked up by index after a possible reopening, because a new level has new nodes.
  const pull = async (index: number, far: number, anew = level.gameOver) => {
    if (anew) level = await openLevel(name);
    const thing = things(level)[index];
    return thing && isWrong(level, thing, far);
  };
  for (let index = 0; index < things(level).length; index++) {
    // Without an argument the level is reopened only if its game is over; with true, both pulls
    // start from a fresh one.
    const isUnfair = async (anew?: boolean) =>
      (await pull(index, 20, anew)) === true && (await pull(index, 45, anew)) === false;
    // Something pulled before may have had a part in it.
    if (await isUnfair()) expect.soft(await isUnfair(true), things(level)[index].name).toBe(false);
  }
});
