import { AudioManager } from '../core/AudioManager.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { later } from '../engine/later.ts';
import { race } from '../engine/race.ts';
import { type BannerAd, isWeChatForm } from '../host/host.ts';
import { OlbricAd } from '../host/OlbricAd.ts';
import { BANNER_HEIGHT, bannerBox, createBanner } from './ads/HostBanner.ts';
import { HostInterstitial } from './ads/HostInterstitial.ts';
import { EventLoadedVideoAD, HostVideo } from './ads/HostVideo.ts';
import { excuseDelay, Toast } from './Toast.ts';

export type VideoPlace = Exclude<keyof typeof ProductConfig.WXVideoAdLocation, 'Default'>;

/** Seconds after which a banner is replaced. */
const REFRESH = 60;

const kit = () => OlbricAd.getInstance();

const videos = new Map<string, HostVideo>();
const interstitials = new Map<string, HostInterstitial>();

const tellOfNone = () => Toast.show('暂无广告');

function isReady() {
  const ready = kit().getVideoFlag();
  if (!ready) tellOfNone();
  return ready;
}

/** Seconds after which a video that has told nothing of its end is over: no video is as long. */
const LONGEST_VIDEO = 120;

/** The video that is running, if one is. */
let running: symbol | undefined;

/** A second tap on the button neither starts another video nor earns another reward. */
function showVideo(done?: (earned: boolean) => void) {
  if (running) return;
  const video = Symbol();
  const end = () => {
    if (running !== video) return;
    running = undefined;
    AudioManager.Instance.resumeMusic();
  };
  // A kit without a video may never call back, and others may forget to.
  if (kit().getVideoFlag()) {
    running = video;
    AudioManager.Instance.pauseMusic();
    excuseDelay(() => running === video);
  }
  const stopWaiting = later(LONGEST_VIDEO, end);
  const answered = race()((earned: boolean | 'none ready') => {
    stopWaiting();
    end();
    if (earned === 'none ready') tellOfNone();
    else done?.(!!earned);
  });
  kit().showVideo(answered);
}

type VideoOperations = {
  [Place in VideoPlace as `isReadyShowVideo${Place}`]: () => boolean;
} & {
  [Place in VideoPlace as `showVideo${Place}`]: (done?: (earned: boolean) => void, flag?: boolean) => void;
} & {
  [Place in VideoPlace as `loadVideo${Place}`]: () => void;
};

const videoOperations = Object.fromEntries(
  Object.keys(ProductConfig.WXVideoAdLocation).flatMap(place => [
    [`isReadyShowVideo${place}`, isReady],
    [`showVideo${place}`, showVideo],
    [`loadVideo${place}`, () => videos.get(place)?.load()],
  ]),
) as VideoOperations;

const showInterstitial = (place: keyof typeof ProductConfig.WXInterstitialAdLocation) => () => {
  if (kit().getIntersFlag()) kit().showInters();
  interstitials.get(place)?.show();
};

/** Drops the host's ads, and makes one for each place that has a unit of its own. */
function restock<Ad extends { drop(): void }>(
  ads: Map<string, Ad>,
  units: Record<string, string>,
  make: (unit: string, place: string) => Ad,
) {
  for (const ad of ads.values()) ad.drop();
  ads.clear();
  for (const [place, unit] of Object.entries(units)) if (unit && place !== 'Default') ads.set(place, make(unit, place));
}

let bannerAd: BannerAd | undefined;
let stopRefreshing: (() => void) | undefined;

function renewBanner() {
  bannerAd?.destroy();
  bannerAd = createBanner(ProductConfig.WXBannerAdUnitId);
}

/** All of the game's advertising. Videos come from the kit; banners and interstitials also from the host itself. */
export const AdUtils = {
  EventLoadedVideoAD,
  isAutoRefreshBanner: false,
  /** Set while the game wants no banner: then none comes back by itself. */
  bannerManualLock: false,
  isOpenBannerAd: false,
  isOpenVideoAd: false,
  isOpenInterstitialAd: false,

  ...videoOperations,
  showVideo() {
    throw new Error('暂未兼容原来的showVideo方法');
  },
  showInterstitialLevelPlayedResultWin: showInterstitial('LevelPlayedResultWin'),
  showInterstitialAnyPlace: showInterstitial('AnyPlace'),

  showBanner() {
    kit().hideBanner();
    kit().showBanner();
    AdUtils.bannerManualLock = false;
    bannerAd?.show();
  },
  hideBanner() {
    kit().hideBanner();
    AdUtils.bannerManualLock = true;
    bannerAd?.hide();
  },

  setAutoRefreshBanner(on: boolean) {
    if (on) AdUtils.startRefreshBanner();
    else AdUtils.stopRefreshBanner();
    AdUtils.isAutoRefreshBanner = on;
  },
  startRefreshBanner() {
    if (!isWeChatForm() || stopRefreshing) return;
    const next = () => {
      stopRefreshing = later(REFRESH, () => {
        next();
        renewBanner();
        if (AdUtils.isAutoRefreshBanner && !AdUtils.bannerManualLock) AdUtils.showBanner();
      });
    };
    next();
  },
  stopRefreshBanner() {
    stopRefreshing?.();
    stopRefreshing = undefined;
  },

  getBanneUIBoundBox: (designHeight = BANNER_HEIGHT) => bannerBox(designHeight),
  getBannerDesignHeight: () => (bannerAd ? BANNER_HEIGHT : 0),
  upBannerPosition(designHeight = 360) {
    if (bannerAd) bannerAd.style.top = bannerBox(designHeight).y;
  },
  downBannerPosition: () => AdUtils.upBannerPosition(BANNER_HEIGHT),

  setIsOpenBannerAd(on: boolean) {
    if (on === AdUtils.isOpenBannerAd) return;
    AdUtils.isOpenBannerAd = on;
    if (!on) return AdUtils.stopRefreshBanner();
    renewBanner();
    AdUtils.startRefreshBanner();
  },
  setIsOpenVideoAd(on: boolean) {
    if (on === AdUtils.isOpenVideoAd) return;
    AdUtils.isOpenVideoAd = on;
    restock(videos, on ? ProductConfig.WXVideoAdUnitId : {}, (unit, place) => new HostVideo(unit, place));
  },
  setIsOpenInterstitialAd(on: boolean) {
    if (on === AdUtils.isOpenInterstitialAd) return;
    AdUtils.isOpenInterstitialAd = on;
    restock(interstitials, on ? ProductConfig.WXInterstitialAdUnitId : {}, unit => new HostInterstitial(unit));
  },
};
