import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  level,
  Node,
  nothing,
  OneFinger,
  onto,
  press,
  right,
  solved,
  undisturbed,
  wield,
  wrong,
} from '../../level/words.ts';

/** So low its head comes down when it butts. */
const HIT = 61;

/** All tools are full of air, but the ram who sells the melon has a hard head. */
export class LevelSorrel5_65 extends level({
  body: Node,
  head: Node,
  table: Node,
  boom: Node,
  brick: Node,
  hammer: Node,
  watermelon: Node,
}) {
  openTouch() {
    press(this.table, wrong);
    wield([this.boom, this.brick, this.hammer], nothing, { guard: new OneFinger() });
    this.clickHead();
  }

  private clickHead() {
    const { body, head, watermelon } = this;
    const rest = head.y;
    let hits = 0;
    const crack = () => display(watermelon, ++hits === 1 ? 'watermelon2' : 'watermelon3');
    const butt = undisturbed((_event, over) => {
      if (hits) solved();
      display(head, 'head2');
      const lifted = () => {
        display(head, 'head1');
        if (hits === 2) right(head);
        else over();
      };
      head.run(sequence(moveTo(0.15, head.x, HIT), call(crack), moveTo(0.15, head.x, rest), call(lifted)));
    });
    press([body, head], butt);
    // He also butts a melon that is held up to his horns.
    drag(watermelon, onto(head), event => {
      goHome(watermelon, 0);
      butt(event);
    });
  }
}
