import { ProductConfig } from '../core/ProductConfig.ts';
import { later } from '../engine/later.ts';
import { type BannerAd, isWeChatForm } from '../host/host.ts';
import { OlbricAd } from '../host/OlbricAd.ts';
import { BANNER_HEIGHT, bannerBox, createBanner } from './ads/HostBanner.ts';
import { HostInterstitial } from './ads/HostInterstitial.ts';
import { EventLoadedVideoAD, HostVideo } from './ads/HostVideo.ts';
import { Toast } from './Toast.ts';

type Places<Location> = Exclude<keyof Location, 'Default'> & string;
export type VideoPlace = Places<typeof ProductConfig.WXVideoAdLocation>;
type InterstitialPlace = Places<typeof ProductConfig.WXInterstitialAdLocation>;

const placesOf = <Location extends object>(location: Location) =>
  Object.keys(location).filter(place => place !== 'Default') as Places<Location>[];
const videoPlaces = placesOf(ProductConfig.WXVideoAdLocation);
const interstitialPlaces = placesOf(ProductConfig.WXInterstitialAdLocation);

/** Seconds after which a banner is replaced. */
const REFRESH = 60;

const kit = () => OlbricAd.getInstance();

const videos = new Map<VideoPlace, HostVideo>();
const interstitials = new Map<InterstitialPlace, HostInterstitial>();

function isReady() {
  const ready = kit().getVideoFlag();
  if (!ready) Toast.show('暂无广告');
  return ready;
}

let showing = false;

/** A second tap on the button neither starts another video nor earns another reward. */
function showVideo(done?: (earned: boolean) => void) {
  if (showing) return;
  // A kit without a video may never call back.
  showing = kit().getVideoFlag();
  let answered = false;
  kit().showVideo(earned => {
    if (answered) return;
    answered = true;
    showing = false;
    done?.(!!earned);
  });
}

type VideoOperations = {
  [Place in VideoPlace as `isReadyShowVideo${Place}`]: () => boolean;
} & {
  [Place in VideoPlace as `showVideo${Place}`]: (done?: (earned: boolean) => void, flag?: boolean) => void;
} & {
  [Place in VideoPlace as `loadVideo${Place}`]: () => void;
};

const videoOperations = Object.fromEntries(
  videoPlaces.flatMap(place => [
    [`isReadyShowVideo${place}`, isReady],
    [`showVideo${place}`, showVideo],
    [`loadVideo${place}`, () => videos.get(place)?.load()],
  ]),
) as VideoOperations;

function showInterstitial(place: InterstitialPlace) {
  if (kit().getIntersFlag()) kit().showInters();
  interstitials.get(place)?.show();
}

function dropAll(ads: Map<unknown, { drop(): void }>) {
  for (const ad of ads.values()) ad.drop();
  ads.clear();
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
  isOpenBannerAd: ProductConfig.WXBannerAd,
  isOpenVideoAd: ProductConfig.WXVideoAd,
  isOpenInterstitialAd: false,

  ...videoOperations,
  showVideo() {
    throw new Error('暂未兼容原来的showVideo方法');
  },
  showInterstitialLevelPlayedResultWin: () => showInterstitial('LevelPlayedResultWin'),
  showInterstitialAnyPlace: () => showInterstitial('AnyPlace'),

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
    dropAll(videos);
    if (on)
      for (const place of videoPlaces) videos.set(place, new HostVideo(place, ProductConfig.WXVideoAdUnitId[place]));
  },
  setIsOpenInterstitialAd(on: boolean) {
    if (on === AdUtils.isOpenInterstitialAd) return;
    AdUtils.isOpenInterstitialAd = on;
    dropAll(interstitials);
    if (on)
      for (const place of interstitialPlaces)
        interstitials.set(place, new HostInterstitial(ProductConfig.WXInterstitialAdUnitId[place]));
  },
};
