/*
 * Trades a video for the pavilion: the button reports the click and starts the video, and once
 * that is earned, onBuilt runs and the popup closes.
 */
import { Component } from '../../engine/component.ts';
import { Panel } from '../../engine/panel.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { earnByVideo } from '../../utils/rewards.ts';

/** The treasure pavilion is built by whoever watches a video to its end. */
export class wifeOtherLayerLocker extends Component {
  onBuilt = () => {};

  onClickWifeOtherLayerLockerUnlockBtn() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { TreasureUI_Bulid_Vclick: 1 } });
    earnByVideo(
      'WivePrefab',
      () => {
        // Dismissing the popup by hand skips this call.
        this.onBuilt();
        this.onClickHideWifeOtherLayerLocker();
      },
      '中途退出视频\n无法查看藏宝阁',
    );
  }

  onClickHideWifeOtherLayerLocker() {
    this.node.get(Panel)!.close();
  }
}
