/*
 * Checks how ads behave towards a host that the tests control: rewarded videos, interstitials and
 * the banner. Most tests install a host first, ask AdUtils for an ad and then play the host's part
 * by calling back or letting an ad speak. AdUtils is shared by all tests, so an ad left unfinished
 * in one could block the next. Time is faked, and passes only when a test moves it on.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { deliverArrivals } from '../engine/arrivals.ts';
import { events } from '../engine/events.ts';
import { overTheGame, uncover } from '../engine/frame.ts';
import { machine } from '../engine/machine.ts';
import { pass } from '../engine/testing/waiting.ts';
import type { Answers } from '../host/answers.ts';
import { type BannerAd, type Host, useHost } from '../host/host.ts';
import { lateVideo, quietAdKit, quietHost } from '../host/quiet.ts';
import { AdUtils } from './AdUtils.ts';

/** An ad of the host's: what it is told, and a way to let it speak. */
function hostAd() {
  const heard: Record<string, (data?: unknown) => void> = {};
  // Keeps one listener for each event; a later one replaces the earlier.
  const hear = (event: string) => (listener: (data?: any) => void) => void (heard[event] = listener);
  return {
    // An event that nobody listens to is passed over in silence.
    say: (event: string, data?: unknown) => heard[event]?.(data),
    ad: {
      onLoad: hear('load'),
      onError: hear('error'),
      onClose: hear('close'),
      onResize: hear('resize'),
      offError: vi.fn(),
      load: vi.fn<(answers?: Answers) => void>(),
      show: vi.fn(),
      hide: vi.fn(),
      destroy: vi.fn(),
    },
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
// Switches all three kinds off, so that the next test opens its ads from the beginning.
afterEach(() => {
  AdUtils.setIsOpenBannerAd(false);
  AdUtils.setIsOpenVideoAd(false);
  AdUtils.setIsOpenInterstitialAd(false);
});

describe('a rewarded video', () => {
  test.each([
    ['watched', true],
    ['left early', false],
  ] as const)('that is %s answers %s', (how, earned) => {
    useHost(quietHost({ adKit: quietAdKit(how) }));
    const done = vi.fn();
    AdUtils.showVideoLevelTips(done, true);
    // The answer of this kit has to be delivered before the check; where a test calls done itself,
    // no delivery is needed.
    deliverArrivals();
    expect(done.mock.calls).toEqual([[earned]]);
  });

  test('that is not to be had after all was not left early', () => {
    const toast = vi.fn();
    // The host answers with a reason instead of true or false. The caller's callback must then not
    // run at all, as false would mean that the player left early.
    const showVideo: Host['adKit']['showVideo'] = done => done('none ready');
    useHost(quietHost({ toast, adKit: { ...quietAdKit(), showVideo } }));
    const done = vi.fn();
    AdUtils.showVideoLevelTips(done);
    expect([done.mock.calls, toast.mock.calls.map(([words]) => words)]).toEqual([[], ['暂无广告']]);
  });

  test('pays once for a double tap, and again for the next video', () => {
    const plays: ((earned: boolean) => void)[] = [];
    useHost(quietHost({ adKit: { ...quietAdKit(), showVideo: done => void plays.push(done) } }));
    const reward = vi.fn();
    AdUtils.showVideoLevelTips(reward);
    AdUtils.showVideoLevelTips(reward);
    // The second tap came while the first video was still open, so the host was asked once.
    expect(plays).toHaveLength(1);
    plays[0](true);
    // The host tells the same end twice, and only the first may pay.
    plays[0](true);
    expect(reward).toHaveBeenCalledTimes(1);
    AdUtils.showVideoOtherGift(reward);
    expect(plays).toHaveLength(2);
    // Ends the second video, which would otherwise still count as running in the next test.
    plays[1](false);
  });

  test('whose end is never told blocks the next one and the music only for a while', async () => {
    const plays: ((earned: boolean) => void)[] = [];
    useHost(quietHost({ adKit: { ...quietAdKit(), showVideo: done => void plays.push(done) } }));
    const music = [vi.spyOn(machine.music, 'pause'), vi.spyOn(machine.music, 'resume')];
    // Gives the pauses and resumes so far, in that order.
    const heard = () => music.map(({ mock }) => mock.calls.length);
    AdUtils.showVideoLevelTips();
    await pass(100);
    AdUtils.showVideoLevelTips();
    // After 100 seconds the first video still blocks: no second request, one pause, no resume.
    expect([plays.length, heard()]).toEqual([1, [1, 0]]);
    await pass(30);
    AdUtils.showVideoLevelTips();
    plays[0](true);
    // At 130 seconds a new video may start. The late answer to the first must not bring the music
    // back for the second, whose own end makes the second resume.
    expect([plays.length, heard()]).toEqual([2, [2, 1]]);
    plays[1](true);
    expect(heard()).toEqual([2, 2]);
  });

  test.each([
    { comes: 2, said: [] },
    { comes: 4, said: ['网络有点慢，再等一下'] },
  ])('that comes after $comes seconds excuses itself: $said', async ({ comes, said }) => {
    const toast = vi.fn();
    const { adKit, come } = lateVideo();
    useHost(quietHost({ toast, adKit }));
    AdUtils.showVideoLevelTips();
    await pass(comes);
    // Five seconds pass while something covers the game, and they do not count as waiting: the row
    // with 2 seconds stays silent although 7 have gone by.
    await overTheGame(vi.advanceTimersByTimeAsync(5000));
    come();
    await pass(1);
    expect(toast.mock.calls.map(([words]) => words)).toEqual(said);
  });

  test('whose end the app never tells is not taken for a slow network when the player is back', async () => {
    const toast = vi.fn();
    // Covers the game with a promise that never settles, so only uncover can bring the player
    // back.
    const showVideo = () => void overTheGame(new Promise(() => {}));
    useHost(quietHost({ toast, adKit: { ...quietAdKit(), showVideo } }));
    AdUtils.showVideoLevelTips();
    await pass(30);
    uncover();
    await pass(100);
    expect(toast).not.toHaveBeenCalled();
  });

  test('that is not to be had says so, and blocks none of the next', () => {
    const toast = vi.fn();
    useHost(quietHost({ toast, adKit: quietAdKit('none ready') }));
    expect(AdUtils.isReadyShowVideoWivePrefab()).toBe(false);
    expect(toast).toHaveBeenCalledExactlyOnceWith('暂无广告', expect.any(Number));
    // This request fails as well. If it left anything pending, the one to the next host would be
    // refused like a double tap.
    AdUtils.showVideoWivePrefab();

    useHost(quietHost());
    const done = vi.fn();
    AdUtils.showVideoWivePrefab(done);
    deliverArrivals();
    expect(done).toHaveBeenCalledWith(true);
  });
});

test('the host’s videos are loaded, announced, and tried again ten times in a row', async () => {
  const ads: ReturnType<typeof hostAd>[] = [];
  // Appends the new ad to the list and hands its host side to AdUtils in one go.
  useHost(quietHost({ createVideoAd: () => (ads[ads.length] = hostAd()).ad }));
  AdUtils.setIsOpenVideoAd(true);
  AdUtils.setIsOpenVideoAd(true);
  // Opening twice must not create the ads twice, which would make 26.
  expect(ads).toHaveLength(13);

  const loaded = vi.fn();
  events.on(AdUtils.EventLoadedVideoAD, loaded);
  const [{ ad, say }] = ads;
  // Answers the latest load by the callback that AdUtils passed to it.
  ad.load.mock.lastCall![0]!.success!({ errMsg: 'load:ok' });
  expect(loaded).toHaveBeenCalledWith(true);
  events.off(AdUtils.EventLoadedVideoAD, loaded);

  const failing = async () => {
    // Loads are counted as a difference, because opening has already asked for one.
    const before = ad.load.mock.calls.length;
    for (let count = 0; count < 12; count++) {
      say('error');
      await pass(1);
    }
    return ad.load.mock.calls.length - before;
  };
  // Twelve errors in a row lead to ten new attempts; one successful load makes the next ten
  // possible.
  expect(await failing()).toBe(10);
  say('load');
  expect(await failing()).toBe(10);

  say('load');
  say('error');
  // Switched off right after an error. The count is cleared only then, so a load within the next 2
  // seconds would be a retry that outlived the switch.
  AdUtils.setIsOpenVideoAd(false);
  ad.load.mockClear();
  await pass(2);
  expect(ad.load).not.toHaveBeenCalled();
});

test.each([
  ['bytedance', 'is replaced'],
  ['wechat', 'serves again'],
] as const)('a closed interstitial on %s %s', async (kind, fate) => {
  const ads: ReturnType<typeof hostAd>[] = [];
  useHost(quietHost({ kind, createInterstitialAd: () => (ads[ads.length] = hostAd()).ad }));
  AdUtils.setIsOpenInterstitialAd(true);
  AdUtils.showInterstitialLevelPlayedResultWin();
  expect(ads[0].ad.show).toHaveBeenCalledOnce();
  expect(ads[1].ad.show).not.toHaveBeenCalled();
  ads[0].say('close');
  await pass(0.2);
  AdUtils.showInterstitialLevelPlayedResultWin();
  // Shows per ad, in order of creation. The second belongs to another occasion and stays at 0; a
  // replacement appears as a third ad with the second show, while an ad that serves again reaches
  // 2.
  expect(ads.map(({ ad }) => ad.show.mock.calls.length)).toEqual(fate === 'is replaced' ? [1, 0, 1] : [2, 0]);
});

describe('the banner', () => {
  // Both point to the banner created last, so a test that needs an older one must keep it before a
  // renewal.
  let banner: BannerAd & ReturnType<typeof hostAd>['ad'];
  let say: ReturnType<typeof hostAd>['say'];
  function open(windowHeight: number, kind: Host['kind'] = 'bytedance') {
    const host = quietHost({ kind });
    const info = { ...host.systemInfo(), windowWidth: 640, windowHeight };
    const createBannerAd: Host['createBannerAd'] = ({ style }) => {
      const made = hostAd();
      say = made.say;
      banner = { ...made.ad, style };
      return banner;
    };
    useHost({ ...host, systemInfo: () => info, createBannerAd });
    AdUtils.setIsOpenBannerAd(true);
  }

  // The sizes are 16 to 9. At 1136 high, 208 by 117 gives left 216 and top 1019.
  test.each([
    [1136, 208, 117],
    [568, 192, 108],
    [300, 128, 72],
  ])('stands in the middle of the lower edge of a window %i high', (windowHeight, width, height) => {
    open(windowHeight);
    expect(banner.style.width).toBeCloseTo(width);
    expect(banner.style.left).toBeCloseTo((640 - width) / 2);
    expect(banner.style.top).toBeCloseTo(windowHeight - height);
    // The real size replaces the estimate: (640 - 100) / 2 is 270, and the lower edge still
    // touches that of the window.
    say('resize', { width: 100, height: 50 });
    expect(banner.style).toMatchObject({ left: 270, top: windowHeight - 50 });
  });

  test('is as wide as the window on other hosts, and can be lifted', () => {
    open(1136, 'wechat');
    // The top is 1136 - 216; lifting moves it 144 further up, to 776, and lowering brings it back.
    expect(banner.style).toEqual({ left: 0, top: 920, width: 640 });
    AdUtils.upBannerPosition();
    expect(banner.style.top).toBe(1136 - 360);
    AdUtils.downBannerPosition();
    expect(banner.style.top).toBe(1136 - 216);
  });

  test('is renewed every minute, and stays away while it is not wanted', async () => {
    open(1136);
    AdUtils.setAutoRefreshBanner(true);
    AdUtils.showBanner();
    const first = banner;
    await pass(61);
    expect(first.destroy).toHaveBeenCalled();
    expect(banner.show).toHaveBeenCalled();
    AdUtils.hideBanner();
    await pass(60);
    // By now another renewal has taken place: the banner before it had been shown, this one never
    // was.
    expect(banner.show).not.toHaveBeenCalled();
    const last = banner;
    AdUtils.setAutoRefreshBanner(false);
    await pass(120);
    // With renewal switched off, two minutes pass without a new banner.
    expect(banner).toBe(last);
  });
});
