import './AnalyticsQuenby.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { later } from '../engine/later.ts';
import { AdUtils } from './AdUtils.ts';
import { reportLaunches } from './launches.ts';
import { recallLoginInfo } from './Platform.tt.brel.ts';
import { ShareUtil } from './ShareUtil.ts';

/** Seconds in which the first scene has the network to itself. */
const HEAD_START = 5;

/** Once, when the game knows its store and its host. */
export function openServices() {
  AdUtils.setIsOpenBannerAd(ProductConfig.WXBannerAd);
  AdUtils.setIsOpenVideoAd(ProductConfig.WXVideoAd);
  AdUtils.setIsOpenInterstitialAd(ProductConfig.WXInterstitialAd);
  recallLoginInfo();
  reportLaunches();
  later(HEAD_START, ShareUtil.keepPictures);
}
