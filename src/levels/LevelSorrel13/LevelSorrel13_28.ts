import { wobble } from '../../engine/actions.ts';
import {
  type Act,
  click,
  display,
  drag,
  goHome,
  goTo,
  inTurn,
  knock,
  level,
  listen,
  Node,
  overlap,
  right,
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
  private pebbleCount = 0;
  private crackCount = 0;
  private isBroken = false;

  openTouch() {
    const { crow, figure } = this;
    const knocks = (stone: Node) => !this.isBroken && overlap(stone, figure);
    const clink: Act = event => {
      goHome(event.current);
      this.clink();
    };
    drag([this.stone2, ...this.stoneArr], knocks, inTurn(click, clink), { miss: inTurn(click, wrong) });

    knock(this.checkNode, ENOUGH, () => this.breaks(), { within: 3, counted: taps => taps && this.cracks(taps) });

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
    if (this.pebbleCount < ENOUGH) this.cracks(this.pebbleCount);
    else this.breaks();
  }

  /** One sees how little the glass can bear, also once the fingers have paused. */
  private cracks(knocks: number) {
    if (this.isBroken) return;
    this.crackCount = Math.min(3, Math.max(this.crackCount, knocks));
    display(this.figure, ['cracked', 'cracked2', 'cracked3'][this.crackCount - 1]);
    this.figure.run(wobble(0.15, 5));
  }

  private breaks() {
    this.isBroken = true;
    display(this.figure, 'figure2');
  }
}
