import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  animate,
  display,
  level,
  Node,
  press,
  right,
  settle,
  startOver,
  tap,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** How fast the turtle swims, in pixels a second. */
const PACE = 60;

/** The fish is always twice as fast, unless a finger holds it. */
export class LevelSorrel16_12 extends level({ bt: Node, winPlace: Node, rabbit: Node, tortoise: Node }) {
  private isRun = false;
  private isCanStart = true;
  private isHeld = () => false;

  openTouch() {
    const { bt, rabbit, tortoise } = this;
    settle(rabbit, tortoise);
    tap(bt, () => this.isCanStart && this.race(), { at: 'start' });
    const onTrack = (act: () => void) => () => this.isRun && act();
    // Whoever pushes the turtle along is told what really holds it up.
    press(tortoise, event => this.isRun || wrong(event));
    this.isHeld = whileHeld(rabbit, onTrack(this.rabbitStopRun), onTrack(this.rabbitStartRun));
  }

  private race() {
    const { tortoise, winPlace } = this;
    this.isRun = true;
    this.isCanStart = false;
    animate(tortoise, ['tortoise2', 'tortoise1'], 0.4, { wrapMode: 'loop' });
    const arrive = call(() => {
      this.stop();
      display(tortoise, 'champion');
      display(this.rabbit, 'beaten');
      right(this.node);
    });
    tortoise.run(sequence(moveTo((winPlace.x - tortoise.x) / PACE, winPlace.x, tortoise.y), arrive));
    // Whoever held it before the start holds it still.
    if (this.isHeld()) this.rabbitStopRun();
    else this.rabbitStartRun();
  }

  private rabbitStartRun = () => {
    const { rabbit, tortoise, winPlace } = this;
    animate(rabbit, ['rabbit2', 'rabbit1'], 0.2, { wrapMode: 'loop' });
    const arrive = call(() => {
      this.stop();
      display(rabbit, 'rabbit1');
      wrong(this.node);
      startOver([rabbit, tortoise], 0.5, () => (this.isCanStart = true));
    });
    rabbit.stop();
    rabbit.run(sequence(moveTo((winPlace.x - tortoise.x) / (2 * PACE), winPlace.x, rabbit.y), arrive));
  };

  private rabbitStopRun = () => {
    this.rabbit.stop();
    display(this.rabbit, 'held');
  };

  private stop() {
    this.isRun = false;
    this.rabbit.stop();
    this.tortoise.stop();
    display(this.tortoise, 'tortoise1');
  }
}
