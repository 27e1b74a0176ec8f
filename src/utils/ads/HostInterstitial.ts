/*
 * Keeps at most one interstitial ready for `show()`. A failed ad is destroyed and handed to
 * `Tries`, which calls `create()` again later; on ByteDance a closed one is replaced as well.
 */
import { later } from '../../engine/later.ts';
import { host, type InterstitialAd, isByteDance } from '../../host/host.ts';
import { Tries } from './Tries.ts';

/** An interstitial of the host's own, replaced whenever it is used up or broken. */
export class HostInterstitial {
  private ad?: InterstitialAd;
  private dropped = false;
  private readonly tries = new Tries(() => this.create());

  constructor(private readonly adUnitId: string) {
    this.create();
  }

  private create() {
    // A retry or the replacement after a close may still wait in a timer when `drop()` is called.
    // It ends here, so no new ad comes after that.
    if (this.dropped) return;
    const ad = host.createInterstitialAd?.({ adUnitId: this.adUnitId });
    this.ad = ad;
    if (!ad) return;

    const discard = () => {
      ad.destroy();
      this.ad = undefined;
    };
    const failed = () => {
      ad.offError(failed);
      discard();
      this.tries.failed();
    };
    ad.onError(failed);
    ad.onLoad(() => this.tries.succeeded());
    if (!isByteDance()) return;
    ad.onClose(() => {
      discard();
      later(0.1, () => this.create());
    });
    ad.load();
  }

  show() {
    this.ad?.show({ fail: error => console.error('【插屏广告】错误 ', error) });
  }

  drop() {
    this.dropped = true;
    this.ad = undefined;
  }
}
