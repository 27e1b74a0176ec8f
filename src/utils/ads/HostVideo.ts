import { events } from '../../engine/events.ts';
import { host, type VideoAd } from '../../host/host.ts';
import { Tries } from './Tries.ts';

export const EventLoadedVideoAD = 'AdUtils.EventLoadedVideoAD';

/** A rewarded video of the host's own. It is kept loaded and says so; what players watch comes from the kit. */
export class HostVideo {
  private ad?: VideoAd;
  private readonly tries = new Tries(() => this.load());

  constructor(adUnitId: string, place: string) {
    this.ad = host.createVideoAd?.({ adUnitId });
    this.ad?.onError(error => {
      console.error(`【视频广告】错误 videoAd${place}`, error);
      this.tries.failed();
    });
    this.ad?.onLoad(() => this.announce(this.ad));
    this.load();
  }

  load() {
    this.ad?.load({ success: () => this.announce(true) });
  }

  drop() {
    this.ad = undefined;
  }

  private announce(what: unknown) {
    this.tries.succeeded();
    events.emit(EventLoadedVideoAD, what);
  }
}
