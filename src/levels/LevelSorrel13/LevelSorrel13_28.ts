import { wobble } from '../../engine/actions.ts';
import {
  type Act,
  Alarm,
  click,
  display,
  drag,
  goHome,
  goTo,
  inTurn,
  level,
  listen,
  Node,
  overlap,
  right,
  tap,
  went,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** So many knocks are too much for the jar: quick taps, or pebbles at any pace. */
const ENOUGH = 4;

/** Why drop stones into the jar? Knocked to pieces, it is a bowl. */
export class LevelSorrel13_28 extends level({
  checkNode: Node,
  crow: Node,
  figure: Node,
  stone2: Node,
  stoneArr: [Node],
}) {
  private figureCount = 0;
  private pebbleCount = 0;
  private isBroken = false;

  openTouch() {
    const { crow, figure } = this;
    const knocks = (stone: Node) => !this.isBroken && overlap(stone, figure);
    const clink: Act = event => {
      goHome(event.current);
      this.clink();
    };
    drag([this.stone2, ...this.stoneArr], knocks, inTurn(click, clink), { miss: inTurn(click, wrong) });

    const pause = new Alarm();
    tap(this.checkNode, event => {
      this.figureCount++;
      this.cracks(this.figureCount);
      pause.set(0.4, () => {
        if (!this.isBroken && this.figureCount >= ENOUGH) this.breaks();
        else {
          this.cracks();
          wrong(event);
        }
        this.figureCount = 0;
      });
    });

    const water = () => this.isBroken && overlap(crow, this.checkNode);
    const drink = () => {
      click();
      display(crow, 'drinks');
      goTo(crow, { x: figure.x + 150, y: figure.y });
      right(this.checkNode);
    };
    drag(crow, water, drink, { miss: wrongTap });
    // Whoever lifts the bowl to it calls it down.
    listen(this.checkNode, { cancel: event => this.isBroken && went(event, 'up') > 80 && drink() });
  }

  private clink() {
    this.pebbleCount++;
    if (this.pebbleCount < ENOUGH) this.cracks();
    else this.breaks();
  }

  /** One sees how little the glass can bear. */
  private cracks(taps = 1) {
    if (this.isBroken) return;
    const knocks = Math.max(taps, this.pebbleCount);
    display(this.figure, ['cracked', 'cracked2', 'cracked3'][Math.min(knocks, 3) - 1]);
    this.figure.run(wobble(0.15, 5));
  }

  private breaks() {
    this.isBroken = true;
    display(this.figure, 'figure2');
  }
}
