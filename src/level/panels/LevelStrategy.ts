/*
 * Trades a video for a key: the reward and the closing both wait in the callback handed to
 * earnByVideo, so a tap alone gives nothing and leaves the panel open.
 */
import { click } from '../../core/AudioManager.ts';
import { Panel } from '../../engine/panel.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';
import { ResRequirer } from '../ResRequirer.ts';

/** For those who keep failing: a key for a video. */
export class LevelStrategy extends ResRequirer {
  onClickButtonClose() {
    click();
    this.close();
  }

  onClickButtonOpen() {
    click();
    earnByVideo(
      'LevelTopbarTips',
      () => {
        giveKeys();
        this.close();
      },
      '观看完视频才会有提示哦',
    );
  }

  private close() {
    this.node.get(Panel)?.close();
  }
}
