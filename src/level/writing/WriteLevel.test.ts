/*
 * Checks the methods that `WriteLevel` adds to the gestures: bursts of taps, long and joint
 * presses, readings of how the phone lies, masks, videos and unwiring. Each test opens a level,
 * wires a node or calls the method directly, and compares the log that `told()` returns and
 * empties. Clicks, crosses and lost games stand in that log beside the words of the callbacks, so
 * an exact match also rules out penalties nobody expected. Many waits and holds lie just on either
 * side of a time limit, so changing a default in `WriteLevel` can turn a row around.
 */
import { describe, expect, test, vi } from 'vitest';
import { Mask } from '../../engine/mask.ts';
import { atOnce, drag, hold, inTurn, play, shake, tap, taps, tilt, wait } from '../../engine/testing/play.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { open } from './testing/open.ts';

describe('tapMoreTarget', () => {
  // Taps may lie at most 0.4 s apart, so a wait of 0.5 costs a cross and the next tap starts a new
  // burst. The last row has no wait after the sixth tap: one tap too many loses at once, not when
  // the pause runs out.
  test.each([
    ['five taps', taps(5, 'thing'), 'click click click click click done'],
    ['a pause too early', inTurn(taps(2, 'thing'), wait(0.5), tap('thing')), 'click click puzzled lose click'],
    ['one tap too many', taps(6, 'thing'), 'click click click click click done click puzzled lose'],
  ])('%s', async (_, move, says) => {
    const { level, thing, tell, told } = await open();
    level.tapMoreTarget({ elementNode: thing, endCallback: () => tell('done') });
    await play(move);
    expect(told()).toBe(says);
  });

  test('repeated, every further tap succeeds and no pause costs anything', async () => {
    const { level, thing, tell, told } = await open();
    level.tapMoreTarget({ elementNode: thing, winCount: 2, repeat: true, endCallback: () => tell('done') });
    // Both waits outlast the 0.4 s, and `showLose` is on by default, so a pause that still counted
    // would show up as a cross.
    await play(taps(2, 'thing'), wait(0.5), tap('thing'), wait(0.5));
    expect(told()).toBe('click click done click done');
  });

  test('a tap on another node takes over the pause', async () => {
    const { level, thing, other, tell, told } = await open();
    // Both nodes share the level's one alarm, though each keeps its own count of taps.
    for (const elementNode of [thing, other])
      level.tapMoreTarget({ elementNode, winCount: 3, endCallback: () => tell('done') });
    await play(taps(2, 'thing'), tap('other'), wait(0.5));
    // Only one cross for two unfinished bursts: the tap on `other` restarted the alarm, so the
    // pause after the taps on `thing` never ran out.
    expect(told()).toBe('click click click puzzled lose');
    await play(tap('thing'));
    // The pause that ran out belonged to `other`, so `thing` still has its two taps and this third
    // one completes the burst.
    expect(told()).toBe('click done');
  });
});

describe('longPressTarget', () => {
  // The limit is 1.5 s. Letting go after 1.4 counts as a tap and is punished, but a finger that
  // slides 30 is neither a tap nor steady enough to succeed, even after 1.7 s.
  test.each([
    ['long enough', hold('thing', 1.6), 'held'],
    ['let go too early', hold('thing', 1.4), 'click lose end'],
    ['slid away too early', drag('thing', [30, 0], 1), ''],
    ['restless', drag('thing', [30, 0], 1.7), ''],
  ])('%s', async (_, move, says) => {
    const { level, thing, tell, told } = await open();
    const endCallback = () => tell('end');
    level.longPressTarget({ elementNode: thing, winCallback: () => tell('held'), endCallback });
    // The wait goes past the 1.5 s, so a timer that outlived its finger would still be caught
    // telling 'held'.
    await play(move, wait(2));
    expect(told()).toBe(says);
  });
});

test('lifting the finger after a long press is no tap', async () => {
  const { level, thing, tell, told } = await open();
  // Both roles are wired to one node. The finger lifts 0.1 s after the press has succeeded, and
  // the error for a click must not follow.
  level.clickError({ elementNode: thing });
  level.longPressTarget({ elementNode: thing, winCallback: () => tell('held') });
  await play(hold('thing', 1.6));
  expect(told()).toBe('held');
});

describe('pressed at the same time', () => {
  const both = (seconds: number, later = 0) =>
    atOnce(hold('thing', seconds), inTurn(...(later ? [wait(later)] : []), hold('other', seconds)));

  // Judgement falls 0.03 s after the first finger. Fingers 0.2 s apart are two attempts that each
  // miss with one finger, whereas fingers lifted after 0.01 s are gone before the judgement, so
  // each costs a cross without `errorCallback`.
  test.each([
    ['both', both(0.1), 'won'],
    ['one alone', hold('thing', 0.1), 'missed(1) puzzled lose'],
    ['one much later', both(0.1, 0.2), 'missed(1) puzzled lose missed(1) puzzled lose'],
    ['both, let go at once', both(0.01), 'puzzled lose puzzled lose'],
  ])('%s', async (_, move, says) => {
    const { level, thing, other, tell, told } = await open();
    level.pressAtTheSameTime({
      elementArr: [thing, other],
      showLose: true,
      winCallback: () => tell('won'),
      errorCallback: fingers => tell(`missed(${fingers.length})`),
    });
    await play(move);
    expect(told()).toBe(says);
  });

  // Here 0.1 s is allowed between the presses and another 0.1 s must be held. In the first row the
  // second finger comes at 0.05, success at 0.15 and the first lift at 0.2; lifting still calls
  // `errorCallback` once for each node, even after the win.
  test.each([
    ['held', both(0.2, 0.05), 'taken won missed missed'],
    ['let go too early', both(0.05), 'taken missed missed'],
    ['one too late', both(0.3, 0.2), 'missed missed missed missed'],
  ])('and %s', async (_, move, says) => {
    const { level, thing, other, tell, told } = await open();
    level.pressAtTheSameTime_2({
      elementArr: [thing, other],
      satrtCallBack: () => tell('taken'),
      winCallback: () => tell('won'),
      errorCallback: () => tell('missed'),
    });
    await play(move);
    expect(told()).toBe(says);
  });
});

describe('how the phone lies', () => {
  const reading = (x: number, y: number, z = 0) => ({ x, y, z });
  // For left and right the sideways reading must pass 0.8 while y stays within 0.2, so y = -0.5
  // loses. 'down' never switches the readings off, and lying flat is neither success nor failure
  // for it. 'custom' without a judge of its own always fails.
  test.each([
    ['left', reading(-0.85, 0.1), 'won off'],
    ['left', reading(-0.85, -0.5), 'lost'],
    ['right', reading(0.85, 0.1), 'won off'],
    ['cover', reading(0.1, 0.1, -0.95), 'won off'],
    ['down', reading(0, 0.8), 'won'],
    ['down', reading(0, -0.8), 'lost'],
    ['down', reading(0, 0, -1), ''],
    ['custom', reading(0, 0, -1), 'lost'],
  ] as const)('%s with %j', async (type, accEvent, says) => {
    const { level, tell, told } = await open();
    vi.spyOn(level, 'setAccelerometerEnabled').mockImplementation(on => tell(on ? 'on' : 'off'));
    level.onGravity({ accEvent, type, winCallback: () => tell('won'), failCallback: () => tell('lost') });
    // Sorting both sides leaves the order open; `onGravity` in fact switches the readings off
    // before it calls `winCallback`.
    expect(told().split(' ').sort().join(' ')).toBe(says.split(' ').sort().join(' '));
  });

  test('shaken once, and then no more', async () => {
    const { level, tell, told } = await open();
    level.onAccelerometerChange = accEvent => level.onShake({ accEvent, winCallback: () => tell('shaken') });
    // The real switch is used here, because the success has to turn it off for the second shake to
    // go unheard.
    level.setAccelerometerEnabled(true);
    await play(tilt('left'), tilt('right'));
    expect(told()).toBe('');
    await play(shake(), shake());
    expect(told()).toBe('shaken');
  });
});

test('a new role for a node begins with forgetting the old one', async () => {
  const { level, thing, told } = await open();
  level.clickTarget({ elementNode: thing, useCapture: true });
  // Without `eventArr` all four kinds of touches are forgotten, so not even the click of the old
  // role is left.
  level.offTouchEvent({ elementNode: thing });
  await play(tap('thing'));
  expect(told()).toBe('');
});

test('a thing is out as soon as any of it lies beyond the play area', async () => {
  const { level, thing } = await open();
  thing.x = 270;
  expect(level.isOutScreen({ elementNode: thing })).toBe(false);
  thing.x = 271;
  expect(level.isOutScreen({ elementNode: thing })).toBe(true);
  // The extra value moves the limit outwards by 1, so 271 counts as inside again.
  expect(level.isOutScreen({ elementNode: thing, extraArr: { xValue: 1 } })).toBe(false);
});

test('shapes in masks add up unless they are to replace each other', async () => {
  const { level, thing } = await open();
  const mask = thing.attach(new Mask());
  const middle = { x: 320, y: 568 };
  level.drawCircleInMask(mask, middle, 30);
  // The `false` keeps the circle, so the rectangle becomes a second shape. The middle is given as
  // 320, 568 but is stored as 0, 0, relative to the mask.
  level.drawRectInMask(mask, middle, 10, 20, false);
  expect(mask.shapes).toMatchObject([{ centre: { x: 0, y: 0 }, radius: 30 }, { points: { length: 4 } }]);
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Two points enclose no area: this is reported once and leaves the two shapes as they are.
  level.drawPolyInMask(mask, middle, [middle, middle]);
  expect([complaint.mock.calls.length, mask.shapes.length]).toEqual([1, 2]);
});

test('a video pays when it was watched to its end', async () => {
  const { level, tell, told } = await open();
  const options = { userCallback: () => tell('earned'), failCallback: () => tell('left') };
  vi.spyOn(AdUtils, 'isReadyShowVideoLevelTipscards').mockReturnValue(true);
  const video = vi.spyOn(AdUtils, 'showVideoLevelTips');
  for (const earned of [true, false]) {
    // Stands in for one video and answers at once whether it was watched to its end, so the log is
    // complete when the loop is over.
    video.mockImplementationOnce(done => done?.(earned));
    level.showVideoToGetSomething({ type: 'userCallback', ...options });
  }
  expect(told()).toBe('earned left');
  // Without a `type` it is a video for tips, and this level has no tips panel. The video is still
  // reported as ready, so it is the absent panel that keeps the count at two.
  level.showVideoToGetSomething(options);
  expect(video).toHaveBeenCalledTimes(2);
});
