import { click } from '../../core/AudioManager.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import type { Reading } from '../../engine/motion.ts';
import type { Node } from '../../engine/node.ts';
import type { Touch } from '../../engine/touches.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Toast } from '../../utils/Toast.ts';
import { type Act, inTurn, nothing, placeOf, vibrate, whilePlaying, wrong } from '../mechanics/acts.ts';
import { Alarm } from '../mechanics/alarm.ts';
import { burst } from '../mechanics/burst.ts';
import { unlisten } from '../mechanics/fingers.ts';
import { hold } from '../mechanics/hold.ts';
import { liesLeft, liesOnFace, liesRight, Shakes, standsOnHead, standsUpright } from '../mechanics/motion.ts';
import { tap } from '../mechanics/tap.ts';
import { gripTogether, pressTogether } from '../mechanics/together.ts';
import { LevelTips } from '../panels/LevelTips.ts';
import { WriteGestures } from './WriteGestures.ts';
import type { Wired } from './WriteTouch.ts';

/**
 * The gestures of `words.ts` as methods, for level scripts that come in this form. Each is wired once, in `openTouch`,
 * with all that is to be said about it in one record.
 */
export class WriteLevel extends WriteGestures {
  /** The next pause of a burst of taps, on whichever node the last tap was. */
  private tapFun = new Alarm();
  /** The fingers that are pressing nodes at the same time. */
  readonly samePress_touchEventVector: Touch[] = [];
  private shakes = new Shakes();

  /** So many quick taps. */
  tapMoreTarget({ elementNode = this.node, stopPropagation = false, ...options }: Bursting) {
    const { showLose = true, winCount = 5, repeat = false, endCallback = nothing } = options;
    const pause = showLose ? wrong : nothing;
    // Here one tap too many counts at once.
    const done = inTurn(() => this.tapFun.stop(), endCallback);
    const count = burst(winCount, done, { within: 0.4, pause, repeat, alarm: this.tapFun });
    elementNode.state.tapIsWin = false;
    tap(elementNode, inTurn(click, count), { at: 'end', shared: !stopPropagation });
  }

  longPressTarget({ elementNode = this.node, stopPropagation = false, ...options }: LongPressing) {
    const { dt = 1.5, showLose = true, winCallback = nothing, endCallback = () => {} } = options;
    const tooSoon = inTurn(click, showLose ? wrong : nothing, () => endCallback());
    hold(elementNode, dt, winCallback, { steady: true, tooSoon, shared: !stopPropagation });
  }

  /** All the nodes are pressed at once. */
  pressAtTheSameTime({ elementArr = [], stopPropagation = false, dt = 0.03, ...options }: Pressing) {
    const { showLose = false, winCallback = () => {}, errorCallback = () => {} } = options;
    if (elementArr.length < 2) console.error('elementArr个数不对');
    pressTogether(elementArr, dt, winCallback, {
      shared: !stopPropagation,
      fingers: this.samePress_touchEventVector,
      letGo: showLose ? whilePlaying(wrong) : nothing,
      missed: fingers => {
        errorCallback(fingers);
        if (!showLose) return;
        for (const finger of fingers) this.showErrorSprite(placeOf(finger));
        this.lose();
      },
    });
  }

  /** All the nodes are pressed soon after each other, and held for a while. */
  pressAtTheSameTime_2({ elementArr = [], stopPropagation = false, ...options }: Gripping) {
    const { showLose = false, intervalDt: within = 0.1, duration: holding = 0.1 } = options;
    const { satrtCallBack: taken, winCallback = () => {}, errorCallback: missed } = options;
    if (elementArr.length < 2) console.error('elementArr个数不对');
    const letGo: Act = event => showLose && this.showErrorSprite(placeOf(event));
    gripTogether(elementArr, winCallback, { within, holding, taken, letGo, missed, shared: !stopPropagation });
  }

  // How the phone lies, told by the readings that reach `onAccelerometerChange`.

  /** After some shaking. */
  onShake({ accEvent, autoClose = true, winCallback = () => {} }: Feeling) {
    if (!this.shakes.enough(accEvent)) return;
    if (autoClose) this.stopFeeling();
    winCallback();
  }

  /** Laid on its face. */
  onDown({ accEvent, winCallback }: Feeling) {
    this.onGravity({ accEvent, winCallback, type: 'cover' });
  }

  onGravity({ accEvent, type = 'left', autoClose = true, ...options }: Lying) {
    const { customJudgeResult: custom = () => false, winCallback = () => {}, failCallback = () => {} } = options;
    if (type === 'down') {
      if (standsOnHead(accEvent)) winCallback();
      else if (standsUpright(accEvent)) failCallback();
      return;
    }
    const judge = {
      left: () => liesLeft(accEvent, 0.8, 0.2),
      right: () => liesRight(accEvent, 0.8, 0.2),
      cover: () => liesOnFace(accEvent),
      custom,
    };
    if (!judge[type]()) return failCallback();
    if (autoClose) this.stopFeeling();
    winCallback();
  }

  private stopFeeling() {
    vibrate();
    this.setAccelerometerEnabled(false);
  }

  /** A video for the next tip, or for whatever the level gives. Nobody watches one for a panel that isn't there. */
  showVideoToGetSomething({ type = 'tips', userCallback = () => {}, failCallback = () => {} }: Rewarded = {}) {
    const panel = this.node.getBelow(LevelTips);
    if ((type === 'tips' && !panel) || !AdUtils.isReadyShowVideoLevelTipscards()) return;
    const earn = () => {
      if (type === 'userCallback') return userCallback();
      panel!.node.active = true;
      LevelOrderManager.setCurrentGameTipsExistCount(this.levelIndex - 1);
      panel!.showOrHideTheSecondTipsFrameByTipsExistCount();
    };
    AdUtils.showVideoLevelTips(earned => {
      if (earned) return earn();
      Toast.show('观看完视频才会有奖励哦', 2.3);
      failCallback();
    });
  }

  /** Forgets what was wired to the node for these kinds of touches, whoever did it. */
  offTouchEvent({ elementNode, eventArr = ['start', 'move', 'end', 'cancel'] }: Unwiring) {
    for (const when of eventArr) unlisten(elementNode, when);
  }
}

interface Bursting extends Wired {
  /** A pause is a wrong move. */
  showLose?: boolean;
  winCount?: number;
  /** Every further tap succeeds as well. */
  repeat?: boolean;
  endCallback?: Act;
}

interface LongPressing extends Wired {
  /** How long, in seconds. */
  dt?: number;
  /** A tap is a wrong move. */
  showLose?: boolean;
  winCallback?: Act;
  /** After a tap. */
  endCallback?(): void;
}

interface Pressing {
  elementArr?: Node[];
  stopPropagation?: boolean;
  showLose?: boolean;
  /** From the first finger to the judgement, in seconds. */
  dt?: number;
  winCallback?(): void;
  errorCallback?(fingers: Touch[]): void;
}

interface Gripping {
  elementArr?: Node[];
  stopPropagation?: boolean;
  showLose?: boolean;
  /** From the first press to the last, in seconds. */
  intervalDt?: number;
  /** From the last press to the success. */
  duration?: number;
  /** All are pressed. */
  satrtCallBack?(): void;
  winCallback?(): void;
  /** Once for each node. */
  errorCallback?(): void;
}

interface Feeling {
  accEvent: Reading;
  /** The first success hums and switches the readings off. */
  autoClose?: boolean;
  winCallback?(): void;
}

interface Lying extends Feeling {
  type?: 'left' | 'right' | 'cover' | 'custom' | 'down';
  customJudgeResult?(): boolean;
  /** With every reading that is none. */
  failCallback?(): void;
}

interface Rewarded {
  type?: 'tips' | 'userCallback';
  userCallback?(): void;
  /** The video was left early. */
  failCallback?(): void;
}

interface Unwiring {
  elementNode: Node;
  eventArr?: ('start' | 'move' | 'end' | 'cancel')[];
}
