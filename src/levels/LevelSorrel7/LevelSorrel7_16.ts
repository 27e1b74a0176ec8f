import { call, fadeOut, jumpBy, jumpTo, sequence, wait } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  goTo,
  level,
  Node,
  overlap,
  placeOf,
  right,
  settleAt,
  solved,
  swipe,
  wrong,
} from '../../level/words.ts';

/** The dog deals in cakes, and takes ice cream for them. */
export class LevelSorrel7_16 extends level({
  dog: Node,
  kennel: Node,
  wish: Node,
  man: Node,
  girl1: Node,
  girl2: Node,
  icecream: Node,
  mouth: Node,
}) {
  private hasCake = false;

  openTouch() {
    const { dog, kennel, man, girl1, girl2, icecream } = this;
    decoy(dog, man);
    swipe(girl1, 'down', event => {
      display(girl1, 'bareHead');
      girl2.active = true;
      wrong(event);
    });
    const { position: start } = icecream;
    drag(
      icecream,
      // His shop is as good as himself.
      () => (this.hasCake ? [man] : [dog, kennel]).some(place => overlap(icecream, place)),
      () => (this.hasCake ? this.feed(start) : this.barter()),
    );
  }

  private barter() {
    const { dog, icecream } = this;
    const { state } = icecream;
    state.isNotMove = true;
    display(icecream, 'cake');
    display(dog, 'dog2');
    this.wish.active = false;
    const [x, y] = [dog.x + 73, dog.y - 22];
    goTo(icecream, { x, y }, 0);
    settleAt(icecream, { x: x + 70, y: y - 20 });
    const offer = call(() => {
      this.hasCake = true;
      state.isNotMove = false;
    });
    icecream.run(sequence(jumpBy(0.5, 70, -20, 30), offer));
  }

  private feed(start: { x: number; y: number }) {
    const { man, icecream, mouth } = this;
    const { x, y } = placeOf(mouth);
    solved();
    goTo(icecream, start, 0);
    const eaten = call(() => {
      display(man, 'man2');
      right(mouth);
    });
    icecream.run(sequence(wait(0.2), jumpTo(0.8, x, y, 50), fadeOut(0.15), eaten));
  }
}
