import { expect, test, vi } from 'vitest';
import { centre, samePoint } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { atOnce, drag, inTurn, play, wait } from '../engine/testing/play.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { everyLevel } from '../level/testing/everyLevel.ts';
import { openLevel } from '../level/testing/openLevel.ts';
import { now } from '../level/testing/things.ts';

/** Whether a drop has reached what it was meant for. */
const drops = vi.hoisted(() => ({ hasHit: false }));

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

const things = (level: Node) => [...level.branch()].filter(node => node.alive && node.hears('touchmove'));

/** Pulls at one thing after the other. Tells of each that goes along, and to no good, whether that is a wrong move. */
async function pullAll(name: string, far: number) {
  let level = await openLevel(name);
  const isWrong = new Map<string, boolean>();
  for (let index = 0; index < things(level.node).length; index++) {
    if (level.gameOver) level = await openLevel(name);
    const thing = things(level.node)[index];
    const { x, y } = centre(thing.worldBox);
    const [home, { loseTime }] = [thing.position, level];
    let follows = false;
    const watch = now(() => {
      follows = !samePoint(thing.position, home);
    });
    drops.hasHit = false;
    const pull = drag([x - AREA.width / 2, y - AREA.height / 2], [0.7 * far, 0.7 * far], 0.1);
    await play(atOnce(pull, inTurn(wait(0.1), watch)), wait(0.2));
    const isGood = drops.hasHit || level.playedResultType === LevelPlayedResultType.Win;
    if (follows && !isGood) isWrong.set(`${index}: ${thing.name}`, level.loseTime > loseTime);
  }
  return isWrong;
}

test.each(everyLevel)('%s minds a gentle pull no more than a long one', async name => {
  const [gentle, long] = [await pullAll(name, 20), await pullAll(name, 45)];
  for (const [thing, isWrong] of long) if (!isWrong) expect.soft(gentle.get(thing), thing).not.toBe(true);
});
