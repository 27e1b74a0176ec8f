import { repeat, scaleTo, sequence, tintTo, together, turnTo, wait } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import {
  animate,
  display,
  drag,
  eachFrame,
  goTo,
  inTurn,
  level,
  Node,
  overlap,
  right,
  tap,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

const ticking = repeat(sequence(turnTo(0.08, 9), wait(0.4), turnTo(0.08, -9), wait(0.4)));

const twoDigits = (value: number) => `${value}`.padStart(2, '0');

/** To stop the watch in time is only half of it: the word "time" has to stop there as well, or between the two numbers. */
export class LevelSorrel13_8 extends level({
  targetTitle: Node,
  to: Label,
  icon: Node,
  startBt: Node,
  stopBt: Node,
  wheel: Node,
  mouse: Node,
  timeLabel_1: Label,
  pointLabel: Node,
  timeLabel_2: Label,
}) {
  private timeNum = 0;

  openTouch() {
    const { startBt, stopBt, wheel, mouse, icon, pointLabel, targetTitle, to } = this;
    let halt = () => {};

    const swap = (runs: boolean) => {
      startBt.active = !runs;
      stopBt.active = runs;
    };
    const hush = () => {
      targetTitle.stop();
      targetTitle.rotation = 0;
    };
    /** The watch has stopped in time, but the word goes on. */
    const tick = () => {
      if (!stopBt.active && this.isInTime) targetTitle.run(ticking);
    };
    const start = () => {
      swap(true);
      this.timeNum = 0;
      display(icon, 'icon');
      hush();
      animate(mouse, ['run1', 'run2'], 0.2, { wrapMode: 'loop' });
      halt = eachFrame(seconds => {
        this.timeNum += seconds;
        wheel.rotation -= 500 * seconds;
        this.refreshLabel();
      });
    };
    const stop = () => {
      swap(false);
      halt();
      display(mouse, 'rest');
      if (this.isInTime) display(icon, 'iconLit');
      tick();
    };
    tap(startBt, start, { at: 'start' });
    tap(stopBt, stop, { at: 'start' });
    const stayInSentence = () => {
      to.text = '时间';
      targetTitle.active = false;
    };
    const stayOnWatch = () => {
      goTo(targetTitle, pointLabel);
      targetTitle.run(together(scaleTo(0.2, 2), tintTo(0.2, '#9dffb0')));
      for (const label of [this.timeLabel_1.node, pointLabel, this.timeLabel_2.node]) label.active = false;
    };
    drag(
      targetTitle,
      () =>
        (overlap(targetTitle, to.node) && stayInSentence) ||
        (this.isInTime && overlap(targetTitle, icon) && stayOnWatch),
      (_, stay) => {
        halt();
        stay();
        display(icon, 'iconLit');
        display(mouse, 'asleep');
        right(icon);
      },
      { start: whilePlaying(hush), miss: inTurn(wrong, tick) },
    );
  }

  /** In hundredths of a second, as the watch shows it. */
  private get hundredths() {
    return Math.round(this.timeNum * 100);
  }

  private get isInTime() {
    return this.hundredths >= 70 && this.hundredths <= 90;
  }

  private refreshLabel() {
    this.timeLabel_1.text = twoDigits(Math.floor(this.hundredths / 100));
    this.timeLabel_2.text = twoDigits(this.hundredths % 100);
  }
}
