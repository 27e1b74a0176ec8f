import { turnBy } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { Sprite } from '../../engine/sprite.ts';
import { display, level, Node, right, solved, type TouchEvent, tap, undisturbed, wrong } from '../../level/words.ts';

/** So much of a bulb is full. Sand lies on the neck of the upper one, and on the lid of the lower one. */
function fill(bulb: Node, part: number, isAbove: boolean) {
  const sand = bulb.get(Sprite)!;
  sand.fillStart = isAbove ? 0 : 1;
  sand.fillRange = isAbove ? part : -part;
}

/** When the potion is, in tenths of a second. */
const READY = 90;

/** One hourglass runs five seconds, the other one two: the potion needs nine. Time that has passed adds up. */
export class LevelPell8_72 extends level({ stand_1: Node, stand_2: Node, timeLab: Label, potion: Node }) {
  /** In tenths of a second. */
  private time = 0;

  openTouch() {
    const runs = new Map([
      [this.stand_1, 50],
      [this.stand_2, 20],
    ]);
    tap(
      [...runs.keys()],
      undisturbed((event, over) => {
        const glass = event.current;
        if (this.time + runs.get(glass)! === READY) solved();
        glass.run(turnBy(0.5, 180));
        this.after(0.5, () =>
          this.pour(glass, runs.get(glass)!, () => {
            over();
            this.judge(event);
          }),
        );
      }),
    );
  }

  private pour(glass: Node, ticks: number, done: () => void) {
    const [stream, first, second] = glass.children;
    const isUpsideDown = Math.round(glass.rotation / 180) % 2;
    const [above, below] = isUpsideDown ? [second, first] : [first, second];
    let left = ticks;
    const tick = () => {
      left--;
      fill(above, left / ticks, true);
      fill(below, 1 - left / ticks, false);
      stream.active = left > 0;
      this.show(this.time + 1);
      if (left) return;
      this.cancel(tick);
      done();
    };
    this.every(0.1, tick);
  }

  private show(time: number) {
    this.time = time;
    const seconds = `${Math.floor(time / 10)}`.padStart(2, '0');
    this.timeLab.text = time ? `Time：${seconds}: 0.${time % 10}` : 'Time：00:00';
  }

  private judge(event: TouchEvent) {
    if (this.time === READY) {
      display(this.potion, 'ready');
      right(event);
    } else if (this.time > READY) {
      this.show(0);
      wrong(event);
    }
  }
}
