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
  nothing,
  overlap,
  right,
  went,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** So many knocks are too much for the jar, by a finger or with pebbles. */
const ENOUGH = 4;

/** Why drop stones into the jar? Knocked to pieces, it is a bowl. */
export class LevelSorrel13_28 extends level({
  checkNode: Node,
  crow: Node,
  figure: Node,
  stone2: Node,
  stoneArr: [Node],
}) {
  private knocks = 0;

  private get isBroken() {
    return this.knocks === ENOUGH;
  }

  openTouch() {
    const { crow, figure } = this;
    const strikes = (stone: Node) => !this.isBroken && overlap(stone, figure);
    const clink: Act = event => {
      goHome(event.current);
      this.cracks();
    };
    drag([this.stone2, ...this.stoneArr], strikes, inTurn(click, clink), { miss: inTurn(click, wrong) });

    knock(this.checkNode, ENOUGH, nothing, { within: 3, counted: taps => taps && this.cracks() });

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

  /** One sees how little the glass can still bear, also once the fingers have paused. */
  private cracks() {
    if (this.isBroken) return;
    this.knocks++;
    display(this.figure, ['cracked', 'cracked2', 'cracked3', 'figure2'][this.knocks - 1]);
    if (this.isBroken) this.checkNode.state.tapIsWin = true;
    else this.figure.run(wobble(0.15, 5));
  }
}
