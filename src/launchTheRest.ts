import { startDay } from './core/day.ts';
import { settleStore } from './core/settleStore.ts';
import { AdUtils } from './utils/AdUtils.ts';
import { fetchOnlineConfig } from './utils/onlineFiles.ts';
import { openServices } from './utils/openServices.ts';

/** What the first picture can do without, and would have to wait for. */
export function launchTheRest() {
  settleStore();
  startDay();
  openServices();
  AdUtils.setIsOpenBannerAd(true);
  AdUtils.setIsOpenVideoAd(true);
  fetchOnlineConfig();
}
