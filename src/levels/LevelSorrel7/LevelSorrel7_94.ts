import { hide, moveBy, moveTo, on, sequence, show, wait } from '../../engine/actions.ts';
import {
  answerCalls,
  display,
  drag,
  forAWhile,
  goHome,
  goTo,
  inSight,
  level,
  loose,
  Node,
  onto,
  overlap,
  press,
  right,
  takenOff,
  touching,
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
    press([girl1, this.door], wrong);
    press(this.eggCheckNode, () => this.throwEgg());
    loose(hat, inSight);
    drag(broom, touching(this.broomCheckNode, this.footCheckNode), () => {
      goHome(broom, 0);
      const isHatOnHer = overlap(hat, girl1);
      forAWhile(2.5, [broom, girl1, girl2, hat], () => {
        broom.active = girl1.active = false;
        if (isHatOnHer) hat.active = false;
        display(girl2, isHatOnHer ? 'girl2Hat' : 'girl2');
        girl2.active = true;
        girl2.run(sequence(wait(0.5), moveBy(0.5, -500, 60)));
      });
    });
    const treat = () => {
      goHome(hat);
      vanishInto(candy, baby);
      display(baby, 'glad');
      display(girl1, 'caught');
      right(baby);
    };
    drag(candy, onto(baby), treat);
    // Once it is found, he also fetches it himself.
    const fetch = () => {
      baby.depth = 1;
      goTo(baby, { x: 130, y: baby.state.startPos!.y });
      treat();
    };
    drag(baby, () => takenOff(hat) && overlap(baby, candy), fetch);
    answerCalls(baby, candy);
  }

  private throwEgg() {
    const { egg1, egg2 } = this;
    forAWhile(1, [egg1, egg2], () => egg1.run(sequence(moveTo(0.6, egg2.x, egg2.y), hide(), on(egg2, show()))));
  }
}
