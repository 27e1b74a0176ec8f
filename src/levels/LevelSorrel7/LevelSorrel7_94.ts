import { hide, moveBy, moveTo, sequence, show, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  inSight,
  level,
  loose,
  Node,
  onto,
  overlap,
  press,
  right,
  settle,
  touching,
  undisturbed,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** The little pumpkin wants a sweet, and the only one left lies under the hat. */
export class LevelSorrel7_94 extends level({
  broom: Node,
  candy: Node,
  baby: Node,
  door: Node,
  egg1: Node,
  egg2: Node,
  girl1: Node,
  girl2: Node,
  hat: Node,
  eggCheckNode: Node,
  broomCheckNode: Node,
  footCheckNode: Node,
}) {
  openTouch() {
    const { broom, candy, baby, girl1, girl2, hat } = this;
    press([girl1, this.door, baby], wrong);
    press(
      this.eggCheckNode,
      undisturbed((_, over) => this.throwEgg(over)),
    );
    loose(hat, inSight);
    settle(girl2);
    drag(broom, touching(this.broomCheckNode, this.footCheckNode), () => {
      goHome(broom, 0);
      const isHatOnHer = overlap(hat, girl1);
      display(girl2, isHatOnHer ? 'girl2Hat' : 'girl2');
      const land = (landed: boolean) => {
        broom.active = girl1.active = landed;
        girl2.active = !landed;
        if (isHatOnHer) hat.active = landed;
      };
      land(false);
      girl2.run(sequence(wait(0.5), moveBy(0.5, -500, 60)));
      this.after(2.5, () => {
        goHome(girl2, 0);
        land(true);
      });
    });
    drag(candy, onto(baby), () => {
      vanishInto(candy, baby);
      display(baby, 'glad');
      right(baby);
    });
  }

  private throwEgg(over: () => void) {
    const { egg1, egg2 } = this;
    settle(egg1);
    egg1.run(sequence(moveTo(0.6, egg2.x, egg2.y), hide()));
    egg2.run(sequence(wait(0.6), show(), wait(0.4), hide()));
    this.after(1, () => {
      goHome(egg1, 0);
      egg1.active = true;
      over();
    });
  }
}
