import { describe, expect, test } from 'vitest';
import { Node } from '../engine/node.ts';
import { node } from '../engine/plan.ts';
import { drag, play, tap, wait } from '../engine/testing/play.ts';
import { level } from './Level.ts';
import { visit } from './testing/visit.ts';
import { WriteLevel } from './WriteLevel.ts';

class Things extends level({ thing: Node, other: Node }, WriteLevel) {
  get where() {
    return [Math.round(this.thing.x), Math.round(this.thing.y)];
  }
}

/** A thing in the middle of the play area, and another one to its right. */
async function open() {
  const { level, ...visitor } = await visit(
    Things,
    node('thing', { size: [100, 100] }),
    node('other', { size: [100, 100], at: [200, 0] }),
  );
  return { level, thing: level.thing, other: level.other, ...visitor };
}

describe('clickTarget', () => {
  const home = [0, 0];
  const right = [180, 0];
  const wrong = [-100, 50];

  test.each([
    // what a tap tells, what a drop beside the goal tells and where it leaves the thing, and the same for a right drop
    ['errorBack', 'click cross lose end', 'click cross lose end', home, 'click cross lose end', home],
    ['error', 'click cross lose end', '', wrong, '', right],
    ['userCallback', 'end', 'end', wrong, 'end', right],
    ['crashCallback', 'click cross lose other(true)', 'click cross lose other(false)', home, 'end', right],
    ['crashCallbackNotBack', 'click cross lose other(true)', 'click cross lose other(false)', wrong, 'end', right],
    ['crashCallbackNotClick', 'other(false)', 'other(false)', home, 'end', right],
  ] as const)('%s', async (endType, tapped, missed, missedAt, hit, hitAt) => {
    for (const [move, says, place] of [
      [tap('thing'), tapped, home],
      [drag('thing', [-100, 50]), missed, missedAt],
      [drag('thing', [180, 0]), hit, hitAt],
    ] as const) {
      const { level, thing, other, tell, told } = await open();
      level.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        endType,
        crashResultFun: () => level.isIntersectsRect([thing], [other]),
        endCallback: () => tell('end'),
        crashOtherEndCallback: (_, wasTap) => tell(`other(${wasTap})`),
      });
      await play(move, wait(0.2));
      expect(told()).toBe(says);
      expect(level.where).toEqual(place);
    }
  });
});
