import { ProductConfig } from '../core/ProductConfig.ts';
import { later } from '../engine/later.ts';
import { AdUtils } from './AdUtils.ts';
import { DeveloperService } from './DeveloperService.ts';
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
  DeveloperService.setup({
    urlPrefix: ProductConfig.ServeDomainName,
    requestHeader: { chn: ProductConfig.Channel, 'app-ver': ProductConfig.WXReleaseVersion },
  });
  recallLoginInfo();
  reportLaunches();
  ShareUtil.show();
  later(HEAD_START, ShareUtil.keepPictures);
}
