import { Component } from '../engine/component.ts';
import { Toast } from './Toast.ts';
import { VideoRecorderManager } from './VideoRecorderManager.ts';

/** Until the recorder has handed over its film. */
const HANDING_OVER = 0.5;

/** Films each visit of a level. The player may end the film early, or begin another. */
export class VideoRecorderButton extends Component {
  /** Whether a film that is too short to share deserves a word. */
  toastCanNotShareRecord = false;
  /** From the wish on: the recorder takes a moment to begin. */
  private filming = false;
  /** The player has asked for the film that is to begin. */
  private isAskedFor = false;

  /** Where there is no film to share, it shows no camera. Its light is on while the game is being filmed. */
  onLoad() {
    const [camera, light] = ['film', 'filming'].map(name => this.node.named(name)!);
    camera.active = this.canFilm;
    const follow = (words?: string) => () => {
      light.active = VideoRecorderManager.isOnRunning();
      if (words && this.isAskedFor) Toast.show(words);
      this.isAskedFor = false;
    };
    this.untilGone(
      VideoRecorderManager.onStart(follow('开始录屏')),
      VideoRecorderManager.onError(follow('没能开始录屏')),
      VideoRecorderManager.onStop(follow()),
    );
  }

  private get canFilm() {
    const { getInstance, getMinShareTimeLengthLimit } = VideoRecorderManager;
    return getInstance() !== undefined && getMinShareTimeLengthLimit() < Number.POSITIVE_INFINITY;
  }

  startRecord() {
    this.filming = true;
    VideoRecorderManager.restart();
  }

  stopRecord() {
    if (this.filming) VideoRecorderManager.stop();
    this.filming = false;
  }

  onClickRecord() {
    if (!this.canFilm) return;
    if (!VideoRecorderManager.isOnRunning()) {
      this.isAskedFor = true;
      return this.startRecord();
    }
    this.stopRecord();
    this.toastCanNotShareRecord = true;
    this.after(HANDING_OVER, () => {
      if (VideoRecorderManager.canShareLastVideo()) Toast.show('录屏已完成，通关后可以分享');
      else if (this.toastCanNotShareRecord) Toast.show('录屏时间太短，不能分享');
    });
  }

  onDestroy() {
    this.stopRecord();
  }
}
