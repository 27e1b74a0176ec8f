/*
 * Drags each thing that can be dragged 20 units in eight directions and fails if the level is won
 * while the thing has followed the finger. All drags of a test share one open level, so whatever
 * an earlier one has shifted stays shifted for the next.
 */
import { levels } from 'virtual:levels';
import { expect, test } from 'vitest';
import { centre, samePoint } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { atOnce, drag, inTurn, play, wait } from '../engine/testing/play.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { openLevel } from '../level/testing/openLevel.ts';
import { now } from '../level/testing/things.ts';

const withAllBelow = (node: Node): Node[] => [node, ...node.children.flatMap(withAllBelow)];

/** To and fro, so that what stays where it is left does not get far. */
const ways = [0, 4, 2, 6, 1, 5, 3, 7].map((eighth): [number, number] => {
  // Neighbours in the list are opposites: 0 gives [20, 0] and 4 gives [-20, 0], then 2 and 6 go up
  // and down.
  const angle = (eighth * Math.PI) / 4;
  return [20 * Math.cos(angle), 20 * Math.sin(angle)];
});

test.each(Object.keys(levels))('%s is not won by a twitch of what can be dragged', async name => {
  const level = await openLevel(name);
  for (const thing of withAllBelow(level.node).filter(node => node.alive && node.hears('touchmove')))
    for (const way of ways) {
      const { x, y } = centre(thing.worldBox);
      // Taken anew before each drag, since the thing may have stayed where the last one left it.
      const home = thing.worldPoint();
      let follows = false;
      const watch = now(() => {
        follows = !samePoint(thing.worldPoint(), home);
      });
      await play(atOnce(drag([x - AREA.width / 2, y - AREA.height / 2], way), inTurn(wait(0.25), watch)));
      const won = level.playedResultType === LevelPlayedResultType.Win;
      expect(won && follows, `${thing.name}, moved by ${way.map(Math.round)}`).toBe(false);
      // A win in which the thing did not follow is allowed, but it ends the test, for the level is
      // over.
      if (won) return;
    }
});
