import { repeat, scaleTo, sequence, tintTo, together } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { animate, display, drag, eachFrame, goTo, level, Node, overlap, right, tap } from '../../level/words/sorrel.ts';

const twoDigits = (value: number) => `${value}`.padStart(2, '0');

/** To stop the watch in time is only half of it: the word "time" has to stop there as well. */
export class LevelSorrel13_8 extends level({
  targetTitle: Node,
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
    const { startBt, stopBt, wheel, mouse, icon, pointLabel, targetTitle } = this;
    let halt = () => {};

    const swap = (runs: boolean) => {
      startBt.active = !runs;
      stopBt.active = runs;
    };
    const start = () => {
      swap(true);
      this.timeNum = 0;
      display(icon, 'icon');
      pointLabel.stop();
      pointLabel.scale = 1;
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
      if (!this.isInTime) return;
      display(icon, 'iconLit');
      pointLabel.run(repeat(sequence(scaleTo(0.3, 1.4), scaleTo(0.3, 1))));
    };
    tap(startBt, start, { at: 'start', forEver: false });
    tap(stopBt, stop, { at: 'start', forEver: false });
    drag(
      targetTitle,
      () => this.isInTime && overlap(targetTitle, pointLabel),
      () => {
        halt();
        goTo(targetTitle, pointLabel);
        targetTitle.run(together(scaleTo(0.2, 2), tintTo(0.2, '#9dffb0')));
        pointLabel.stop();
        for (const label of [this.timeLabel_1.node, pointLabel, this.timeLabel_2.node]) label.active = false;
        display(icon, 'iconLit');
        display(mouse, 'asleep');
        right(icon);
      },
      { forEver: false },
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
