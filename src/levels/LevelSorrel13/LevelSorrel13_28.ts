import { wobble } from '../../engine/actions.ts';
import {
  Alarm,
  click,
  display,
  drag,
  dragDecoy,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words/sorrel.ts';

/** So many quick taps are too much for the jar. */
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
  private isBroken = false;

  openTouch() {
    const { crow, figure } = this;
    dragDecoy(this.stone2, ...this.stoneArr);

    const pause = new Alarm();
    tap(this.checkNode, event => {
      this.figureCount++;
      if (!this.isBroken) {
        display(figure, 'cracked');
        figure.run(wobble(0.15, 5));
      }
      pause.set(0.4, () => {
        if (!this.isBroken && this.figureCount >= ENOUGH) this.breaks();
        else wrong(event);
        this.figureCount = 0;
      });
    });

    const water = (bird: Node) => this.isBroken && onto(figure)(bird);
    const drink = () => {
      click();
      display(crow, 'drinks');
      goTo(crow, { x: figure.x + 150, y: figure.y });
      right(this.checkNode);
    };
    drag(crow, water, drink, { miss: inTurn(click, wrong) });
  }

  private breaks() {
    this.isBroken = true;
    display(this.figure, 'figure2');
  }
}
