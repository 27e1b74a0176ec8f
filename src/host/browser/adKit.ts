import { extras } from 'virtual:late';
import { arrive } from '../../engine/arrivals.ts';
import type { AdKit } from '../host.ts';

const lost = (error: unknown) => console.warn('[ads] 示例广告加载失败', error);
const nothing = () => {};

let bannerShown = false;

function turnBanner(on: boolean) {
  if (on === bannerShown) return;
  bannerShown = on;
  extras().then(({ showBanner }) => showBanner(bannerShown), lost);
}

/** Milliseconds of peace before an interstitial, as sellers of ads keep them. */
const PEACE = 10 * 60_000;
let lastInterstitial = Date.now();

/** Sells nothing but a sample of each kind. */
export const sampleAdKit: AdKit = {
  initAd: nothing,
  /** Nobody sells anything without a network. */
  getVideoFlag: () => navigator.onLine,
  showVideo: done =>
    void extras()
      .then(({ playVideo }) => playVideo())
      .catch(error => {
        lost(error);
        return 'none ready' as const;
      })
      .then(earned => arrive(() => done(earned))),
  getIntersFlag: () => navigator.onLine && Date.now() - lastInterstitial > PEACE,
  showInters() {
    lastInterstitial = Date.now();
    extras().then(({ showInterstitial }) => showInterstitial(), lost);
  },
  showBanner: () => turnBanner(true),
  hideBanner: () => turnBanner(false),
  reportAnalytics: nothing,
};
