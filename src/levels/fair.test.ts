import { expect, test } from 'vitest';
import { centre, samePoint } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { silhouetteOf, silhouettesOf, touch } from '../engine/silhouettes.ts';
import { Sprite } from '../engine/sprite.ts';
import { atOnce, drag, inTurn, play, wait } from '../engine/testing/play.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { everyLevel } from '../level/testing/everyLevel.ts';
import { openLevel } from '../level/testing/openLevel.ts';
import { now } from '../level/testing/things.ts';

/** To and fro, so that what stays where it is left does not get far. */
const ways = [0, 4, 2, 6, 1, 5, 3, 7].map((eighth): [number, number] => {
  const angle = (eighth * Math.PI) / 4;
  return [20 * Math.cos(angle), 20 * Math.sin(angle)];
});

test.each(everyLevel)('%s is not won by a twitch of what can be dragged', async name => {
  const level = await openLevel(name);
  for (const thing of [...level.node.branch()].filter(node => node.alive && node.hears('touchmove')))
    for (const way of ways) {
      const { x, y } = centre(thing.worldBox);
      const home = thing.position;
      let follows = false;
      const watch = now(() => {
        // What moves by itself follows no finger.
        follows = !thing.running() && !samePoint(thing.position, home);
      });
      await play(atOnce(drag([x - AREA.width / 2, y - AREA.height / 2], way), inTurn(wait(0.25), watch)));
      const won = level.playedResultType === LevelPlayedResultType.Win;
      expect(won && follows, `${thing.name}, moved by ${way.map(Math.round)}`).toBe(false);
      if (won) return;
    }
});

/** So far a place may reach beyond what one sees of the thing that carries it: as far as a drop may miss its target. */
const GRACE = 40;

const shows = (node: Node) => [...node.branch()].some(each => each.get(Sprite) ?? each.get(Label));

/** Mouths, locks and tips: places on a picture that only count. */
const placesOn = (level: Node) =>
  [...level.branch()].filter(
    node =>
      node.width &&
      node.height &&
      node.parent?.get(Sprite) &&
      !shows(node) &&
      !node.hears('touchstart', 'touchmove', 'touchend'),
  );

test.each(everyLevel)('%s lets nothing touch far from where one sees it', async name => {
  const { node } = await openLevel(name);
  for (const place of placesOn(node)) {
    const carrier = silhouettesOf(place.parent!);
    const { x, y, width, height } = place.frame;
    const sides = { left: [0, 0.5], right: [1, 0.5], foot: [0.5, 0], top: [0.5, 1] };
    for (const [side, [across, up]] of Object.entries(sides)) {
      const edge = place.worldPoint({ x: x + across * width, y: y + up * height });
      const around = { x: edge.x - GRACE, y: edge.y - GRACE, width: 2 * GRACE, height: 2 * GRACE };
      const isSeen = carrier.some(drawn => touch(silhouetteOf(around), drawn));
      expect.soft(isSeen, `the ${side} of ${place.parent!.name}/${place.name} lies on it`).toBe(true);
    }
  }
});
