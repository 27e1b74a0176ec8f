/*
 * Plays simulated fingers on a freshly opened level and compares what the gestures do to the node
 * and which callbacks they call. Callbacks write words with `tell` into the same log in which
 * clicks and lost games appear; `told()` hands that log back and empties it, so a second call
 * shows only what came since. A gesture has to be wired before the fingers are played, because
 * wiring also resets the node's flags. The second argument of `drag` is a way to go, not a place
 * to reach.
 */
import { describe, expect, test } from 'vitest';
import { atOnce, drag, hold, inTurn, pinch, play, spread, tap, turn, wait } from '../../engine/testing/play.ts';
import { open } from './testing/open.ts';

/** Two fingers beside each other in the middle, each going so far. */
const apart = (each: number, from = 40) =>
  atOnce(drag([-from / 2, 0], [-each, 0], 0.4), drag([from / 2, 0], [each, 0], 0.4));

describe('scaleTarget', () => {
  test('scales within its range, and is done when it is large enough', async () => {
    const { level, thing, tell, told } = await open();
    thing.scale = 0.6;
    level.scaleTarget({ elementNode: thing, eventNode: level.node, scaleCallback: () => tell('large') });
    await play(pinch([0, 0], 300, 60));
    // Drawing the fingers from 300 to 60 would shrink 0.6 to 0.12, but the default `minScale`
    // stops it at 0.5.
    expect(thing.scale).toBe(0.5);
    await play(spread([0, 0], 60, 500));
    // A single 'large' also shows that the pinch before it, which ended at 0.5 and so below the
    // default `rightScale` of 0.97, did not count as success.
    expect([told(), thing.scale > 0.97, thing.scale <= 1]).toEqual(['large', true, true]);
  });

  test('grows as much as the fingers part, though each of them tells of it', async () => {
    const { level, thing } = await open();
    // A limit of 9 is out of reach here, so neither clamping nor success can hide a wrong factor.
    level.scaleTarget({ elementNode: thing, eventNode: level.node, maxScale: 9, rightScale: 9 });
    await play(spread([0, 0], 100, 300));
    // From 100 to 300 the distance trebles, so about 3 is right; if the move events of both
    // fingers each counted the whole change, the scale would end well above that.
    expect(thing.scale).toBeGreaterThan(2.6);
    expect(thing.scale).toBeLessThan(3);
  });

  test('counts no way that a finger went alone', async () => {
    const { level, thing } = await open();
    level.scaleTarget({ elementNode: thing, eventNode: level.node, maxScale: 9, rightScale: 9 });
    const first = drag(
      [-50, 0],
      [
        [-10, 0],
        [-200, 0],
        [-10, 0],
      ],
      1.5,
    );
    // With these waits the second finger is down from about 0.1 to 0.4 s and again from about 1.1
    // to 1.4 s, while the first stays down throughout. What the first does in between must not
    // change the scale.
    const second = (after: number) => inTurn(wait(after), drag([50, 0], [18, 0], 0.3));
    await play(atOnce(first, inTurn(second(0.1), second(0.7))));
    expect(thing.scale).toBeGreaterThan(1.1);
    expect(thing.scale).toBeLessThan(1.5);
  });

  test('goes on when the level wants it to, and bears two fingers on one spot', async () => {
    const { level, thing, told, tell } = await open();
    const scaleCallback = () => {
      // Clearing the flag inside the callback is what keeps the node scaling: `scaleTarget` looks
      // at it right after the call, then sets it back to undefined.
      level.isScaleOver = false;
      tell('large');
    };
    level.scaleTarget({ elementNode: thing, eventNode: level.node, scaleCallback });
    // Each finger goes 80 inwards from 80 off the middle, so they meet at distance 0, where a
    // plain ratio of distances would give Infinity or NaN.
    await play(atOnce(drag([-80, 0], [80, 0]), drag([80, 0], [-80, 0])));
    expect(Number.isFinite(thing.scale)).toBe(true);
    await play(spread([0, 0], 60, 400));
    // An empty log also splits into one piece, so more than one piece means that the callback came
    // at least twice.
    expect(told().split(' ').length).toBeGreaterThan(1);
  });
});

describe('rotateTarget', () => {
  // A positive turn lowers the angle, which is kept from 0 up to 360: 30 gives 330, inside 320 to
  // 340, and 60 gives 300, outside it. Turning by -90 would lead to 90, but angles between 20 and
  // 280 are refused, so the node stays near 20. A mere tap is judged too and loses, since no move
  // has marked the angle as right.
  test.each([
    ['into the range', turn('thing', 30), 330, 'click won'],
    ['short of the range', turn('thing', 60), 300, 'click lost(false)'],
    ['where it must not go', turn('thing', -90), 20, 'click lost(false)'],
    ['not at all', tap('thing'), 0, 'click lost(false)'],
  ] as const)('turned %s', async (_, move, angle, says) => {
    const { level, thing, tell, told } = await open();
    level.rotateTarget({
      elementNode: thing,
      rotationRangeArr: [[320, 340]],
      banRotationRangeArr: [20, 280],
      winCallback: () => tell('won'),
      errorCallback: (_, gameOver) => tell(`lost(${gameOver})`),
    });
    await play(move);
    expect(Math.abs(thing.angle - angle)).toBeLessThan(4);
    expect(told()).toBe(says);
  });

  test('only the first finger turns it, and nobody while it is fixed', async () => {
    const { level, thing, told } = await open();
    level.rotateTarget({ elementNode: thing });
    // The resting finger lands first and becomes `validTouch`, so the other one neither turns the
    // node nor clicks when it lifts; the one click is the resting finger's.
    await play(atOnce(hold([40, 0], 0.5), inTurn(turn('thing', 90))));
    expect([thing.angle, told()]).toEqual([0, 'click']);
    // This has to come after the wiring, which sets the flag to false. A fixed node skips the
    // click and the judgement as well.
    thing.state.isNotRotate = true;
    await play(turn('thing', 90));
    expect([thing.angle, told()]).toEqual([0, '']);
  });
});

describe('two fingers', () => {
  // The distance at the end decides: 40 + 2 × 110 = 260 reaches the 250 of a spread, 40 + 2 × 100
  // = 240 does not; 400 - 220 = 180 is within the 200 of a pinch, 400 - 180 = 220 is not. In the
  // third row the fingers end 330 apart, but one has not come its 50.
  test.each([
    ['far apart', apart(110), 'spread'],
    ['not far enough', apart(100), ''],
    ['far apart, but one has hardly moved', atOnce(hold([-40, 0], 0.5), drag([40, 0], [250, 0], 0.4)), ''],
    ['together', apart(-110, 400), 'pinched'],
    ['not near enough', apart(-90, 400), ''],
  ] as const)('drawn %s', async (_, move, says) => {
    const { level, tell, told } = await open();
    // Both gestures listen on the level's own node, so each row also shows that the other gesture
    // keeps silent.
    level.splitTarget({ endCallback: () => tell('spread') });
    level.pinchTarget({ endCallback: () => tell('pinched') });
    await play(move);
    expect(told()).toBe(says);
  });

  test('one success closes the gesture on all nodes until the level opens it again', async () => {
    const { level, thing, tell, told } = await open();
    level.splitTarget({ elementNode: thing, endCallback: () => tell('spread') });
    await play(apart(120), apart(120));
    expect(told()).toBe('spread');
    // With `useGlobal` left on, success is kept on the level and not in `thing.state`, so this is
    // the flag to clear.
    level.isSplitOver = false;
    await play(apart(120));
    expect(told()).toBe('spread');
  });
});

describe('slideTarget', () => {
  // 55 is just enough and 54 is not; a swipe that is too short or goes the wrong way costs
  // nothing, only a tap does. For two fingers the first to lift reports 'two' and resets the
  // count, so the second, lifting alone, reports 'one'.
  test.each([
    [{}, drag('thing', [55, 0]), 'one'],
    [{}, drag('thing', [54, 0]), ''],
    [{}, tap('thing'), 'click puzzled lose'],
    [{ showLose: false }, tap('thing'), ''],
    [{ direction: 'topY', winDis: 100 }, drag('thing', [0, 120]), 'one'],
    [{ direction: 'topY' }, drag('thing', [0, -120]), ''],
    [{ twoFinger: true }, drag('thing', [80, 0]), ''],
    [{}, atOnce(drag([-20, 0], [80, 0]), drag([20, 0], [80, 0], 0.4)), 'two one'],
    [{ repeat: false }, inTurn(drag('thing', [80, 0]), drag('thing', [80, 0])), 'one'],
  ] as const)('%j', async (options, move, says) => {
    const { level, thing, tell, told } = await open();
    level.slideTarget({ elementNode: thing, endCallback: (_, fingers) => tell(fingers), ...options });
    await play(move);
    expect(told()).toBe(says);
  });
});
