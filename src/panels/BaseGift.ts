/*
 * A tap is counted at once, whereas the key and the removal of the button wait in a callback that
 * is handed to the video.
 */
import { repeat, scaleTo, sequence } from '../engine/actions.ts';
import { Component } from '../engine/component.ts';
import { Pastime } from '../engine/pastimes.ts';
import type { VideoPlace } from '../utils/AdUtils.ts';
import { Analytics } from '../utils/Analytics.ts';
import { earnByVideo, giveKeys } from '../utils/rewards.ts';

/** A button that gives a key for a video, and is gone then. */
export class BaseGift extends Component {
  protected place: VideoPlace = 'WivePrefab';
  protected field = 'MainUI_GetKey_Vclick';

  onLoad() {
    // Shrinks to 0.85 and back in 0.8 seconds, three times over.
    this.node.attach(new Pastime(() => repeat(sequence(scaleTo(0.4, 0.85), scaleTo(0.4, 1)), 3)));
  }

  onClickToOpenVideo() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { [this.field]: 1 } });
    const earn = () => {
      giveKeys(1);
      this.node.destroy();
    };
    // Until earn is called the button stays and can be tapped again.
    earnByVideo(this.place, earn, '未完成视频观看，无法获得奖励');
  }
}
