/*
 * Plays simulated fingers against the gestures of a level and checks what they report and where
 * the node ends up. Each test opens its own level, wires a gesture to `thing` or `other`, and
 * awaits `play`, which carries out the moves. The callbacks write words through `tell`, and
 * `told()` returns them joined and empties the log, so a bare `told()` discards what came before.
 * Positions are read only after the moves, and any trip home, are over.
 */
import { describe, expect, test } from 'vitest';
import { atOnce, drag, hold, inTurn, play, tap, wait } from '../../engine/testing/play.ts';
import { now, strokes } from '../testing/things.ts';
import { open } from './testing/open.ts';

describe('clickTarget', () => {
  const home = [0, 0];
  const hit = [180, 0];
  const miss = [-100, 50];

  // `errorBack` takes the thing home even from the right place, because it asks no judge.
  // `crashCallbackNotClick` judges a tap like a drop: the thing at home doesn't meet the other
  // one, so the tap counts as a miss and reports `other(false)`, not `other(true)`.
  test.each([
    // What a tap tells; what a drop beside the goal tells, and where it leaves the thing; the same for a right drop.
    ['errorBack', 'click puzzled lose end', 'click puzzled lose end', home, 'click puzzled lose end', home],
    ['error', 'click puzzled lose end', '', miss, '', hit],
    ['userCallback', 'end', 'end', miss, 'end', hit],
    ['crashCallback', 'click puzzled lose other(true)', 'click puzzled lose other(false)', home, 'end', hit],
    ['crashCallbackNotBack', 'click puzzled lose other(true)', 'click puzzled lose other(false)', miss, 'end', hit],
    ['crashCallbackNotClick', 'other(false)', 'other(false)', home, 'end', hit],
  ] as const)('ends with %s', async (endType, tapped, missed, missedAt, right, rightAt) => {
    for (const [move, says, place] of [
      [tap('thing'), tapped, home],
      [drag('thing', [-100, 50]), missed, missedAt],
      [drag('thing', [180, 0]), right, rightAt],
    ] as const) {
      // A new level for each of the three moves, so that neither the place nor the log of one move
      // leaks into the next.
      const { level, thing, other, where, tell, told } = await open();
      level.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        endType,
        // Asked at the release, when the thing lies where the finger left it: 180 to the right it
        // meets the other one, at [-100, 50] it doesn't.
        crashResultFun: () => level.isIntersectsRect([thing], [other]),
        endCallback: () => tell('end'),
        crashOtherEndCallback: (_, wasTap) => tell(`other(${wasTap})`),
      });
      // The way home takes 0.12 seconds, so a wait of 0.2 lets it finish before the place is read.
      await play(move, wait(0.2));
      expect(told()).toBe(says);
      expect(where()).toEqual(place);
    }
  });

  // The judge says yes here, so a silent drop is due to the finished level and not to a miss.
  // Plain callbacks still run, while wrong marks and judged endings are held back: a tap with
  // `crashCallback` gives only "other", without "click puzzled lose".
  test('still answers after the win as far as its end type says', async () => {
    for (const [endType, tapped, dropped] of [
      ['errorBack', 'end', 'end'],
      ['error', 'end', ''],
      ['userCallback', 'end', 'end'],
      ['crashCallback', 'other', ''],
      ['crashCallbackNotClick', '', ''],
    ] as const) {
      const { level, thing, where, tell, told } = await open();
      level.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        endType,
        crashResultFun: () => true,
        endCallback: () => tell('end'),
        crashOtherEndCallback: () => tell('other'),
      });
      level.win();
      told();
      await play(tap('thing'));
      expect(told(), endType).toBe(tapped);
      await play(drag('thing', [100, 0]), wait(0.2));
      expect(told(), endType).toBe(dropped);
      // The drag of 100 leaves no trace, since moves are followed only while the level is being
      // played.
      expect(where()).toEqual(home);
    }
  });

  // Each row holds the options, the way of the finger and the place reached. Without a range the
  // thing stays put, and limits hold for each axis separately: [540, 540] ends at [270, 518].
  test.each([
    [{ limitedRange: 'default' }, [-900, 20], [-900, 20]],
    [{}, [50, 50], home],
    // However fast the finger goes, the thing comes to the edge, and goes on along it.
    [{ limitedRange: 'visible' }, [400, 0], [270, 0]],
    [{ limitedRange: 'visible' }, [540, 540], [270, 518]],
    [{ limitedRange: 'custom', limitedCustomArr: { xMax: 100 } }, [200, 0], [100, 0]],
    [{ limitedRange: 'default', moveX: false }, [90, 90], [0, 90]],
    [{ limitedRange: 'default', twoFinger: true }, [90, 90], home],
    [{ limitedRange: 'default', oneFinger: true }, [90, 90], [90, 90]],
  ] as const)('moves as far as %j lets it', async (options, way, place) => {
    const { level, thing, where } = await open();
    // This end type neither judges nor sends the thing home, so its place shows just how far the
    // drag was allowed to go.
    level.clickTarget({ elementNode: thing, endType: 'userCallback', ...options });
    await play(drag('thing', [way[0], way[1]]));
    expect(where()).toEqual(place);
  });

  test('two fingers carry a heavy thing as far as they go', async () => {
    const { level, thing, where } = await open();
    level.clickTarget({ elementNode: thing, limitedRange: 'default', twoFinger: true, endType: 'userCallback' });
    // Both fingers go up by 90 at once, and the thing rises by 90, not by 180.
    await play(atOnce(drag([-30, 0], [0, 90]), drag([30, 0], [0, 90])));
    expect(where()).toEqual([0, 90]);
    // One finger pulls a little and rests, then the other one goes on.
    const still: [number, number] = [0, 0];
    // The steps are relative and the fingers take turns, so their ways add up: from 90 the thing
    // goes down by 20 with the first finger, then by 40 and 30 with the second, and ends at 0.
    await play(
      atOnce(drag([-30, 90], [[0, -20], still, still], 0.6), drag([30, 90], [still, [0, -40], [0, -30]], 0.6)),
    );
    expect(where()).toEqual([0, 0]);
  });

  test('only one thing at a time follows a single point, and a lost release frees it', async () => {
    const { level, thing, other, tell, told } = await open();
    for (const elementNode of [thing, other])
      level.clickTarget({
        elementNode,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: ({ current }) => tell(current.name),
      });
    // The second drag begins 0.1 seconds into the first and is ignored from start to end: the
    // other node neither moves nor reports.
    await play(atOnce(drag('thing', [0, 90]), inTurn(wait(0.1), drag('other', [0, 90], 0.05))));
    expect(told()).toBe('thing');
    expect([thing.y, other.y]).toEqual([90, 0]);

    // The node is destroyed halfway through the hold, so its own release can't be what frees the
    // single point. If the finger stayed registered, no other such node could be dragged again.
    await play(
      atOnce(
        hold('thing', 0.2),
        inTurn(
          wait(0.1),
          now(() => thing.destroy()),
        ),
      ),
    );
    expect(level.currentTouch_SORREL).toBeUndefined();
    told();
    await play(drag('other', [0, 90]));
    expect(told()).toBe('other');
  });
});

test('marks stand under the finger, and at a node wherever its layer was moved to', async () => {
  const { level, thing, marks } = await open();
  level.clickError({ elementNode: thing });
  level.clickMainLayer(thing);
  await play(drag([0, 300], [-120, 0]));
  expect(thing.x).toBe(-120);
  // The layer now lies at -120, so this tap hits it 20 to the right of its middle. The mark has to
  // stand at -100, where the finger is, and not at 20, the same point in the layer's own space.
  await play(tap([-100, 20]));
  expect(marks).toEqual([{ x: -100, y: 20 }]);
});

test('a decoy, and an answer, are judged by taps and as long as the level goes on', async () => {
  const { level, thing, other, tell, told } = await open();
  level.clickError({ elementNode: thing });
  level.clickCallBack({ elementNode: other, endCallback: () => tell('end') });
  // Only the taps count: a drag of 35 on either node adds nothing to the log.
  await play(tap('thing'), drag('thing', [35, 0]), tap('other'), drag('other', [35, 0]));
  expect(told()).toBe('click puzzled lose click end');
  level.win();
  told();
  await play(tap('thing'), tap('other'));
  expect(told()).toBe('');
});

describe('rubbing', () => {
  // Ten strokes are needed. Nine and nine make eighteen, yet nothing is reported, so the count
  // doesn't carry over from one run to the next.
  test.each([
    ['ten strokes', strokes(10), 'rubbed'],
    ['nine, a pause, and nine more', inTurn(strokes(9), strokes(9)), ''],
    ['a tap', tap('thing'), 'click puzzled lose'],
  ])('%s', async (_, move, says) => {
    const { level, thing, tell, told } = await open();
    level.rubTarget({ elementNode: thing, showLose: true, rubCallback: () => tell('rubbed') });
    await play(move);
    expect(told()).toBe(says);
  });

  test('wipes a thing away, over several touches', async () => {
    const { level, thing, tell, told } = await open();
    level.rubTarget({ elementNode: thing, rubType: 'opacity', rubCallback: () => tell('rubbed') });
    // Eight steps a stroke, each of 16 pixels.
    const stroke = drag([-40, 0], [128, 0], 8 / 60);
    await play(...Array(8).fill(stroke));
    // Eight strokes of eight steps are 64 steps, and each takes 2 off the opacity, which leaves
    // 127. The ninth stroke completes the wiping, and the rest fades within the wait that follows.
    expect(thing.opacity).toBe(255 - 2 * 64);
    expect(told()).toBe('');
    await play(stroke, wait(0.3));
    expect(told()).toBe('rubbed');
    expect(thing.opacity).toBe(0);
  });

  test('wipes nothing away while the node under the finger has had enough', async () => {
    const { level, thing, other } = await open();
    level.rubTarget({ elementNode: thing, rubType: 'opacity', opacityTarget: other });
    // Set after `rubTarget`, which resets the flag to false. It is read from the node under the
    // finger, not from the one that is wiped.
    thing.state.isRubOver = true;
    await play(drag('thing', [80, 0], 0.1));
    expect(other.opacity).toBe(255);
    thing.state.isRubOver = false;
    await play(drag('thing', [80, 0], 0.1));
    expect(other.opacity).toBeLessThan(255);
  });

  test('with a tool counts only over its target', async () => {
    const { level, thing, other, tell, told } = await open();
    level.rubTargetCrash({ elementNode: thing, crashNode: other, rubCallback: () => tell('rubbed') });
    // Twelve strokes would exceed the default of ten, but away from the target they don't count.
    await play(strokes(12));
    expect(told()).toBe('');
    await play(drag('thing', [150, 0]), strokes(10));
    expect(told()).toBe('rubbed');
  });
});
