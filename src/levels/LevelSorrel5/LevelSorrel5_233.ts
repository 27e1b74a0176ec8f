import { decoy, display, drag, goTo, level, Node, onto, right } from '../../level/words.ts';

/** She only gets out under an umbrella, so he has to fetch one first. */
export class LevelSorrel5_233 extends level({
  car: Node,
  girl1: Node,
  girl2: Node,
  man: Node,
  umbrella: Node,
  boyCheckNode: Node,
  carCheckNode: Node,
}) {
  openTouch() {
    const { car, girl1, man, umbrella } = this;
    decoy(car, girl1, this.girl2);
    drag(umbrella, onto(this.boyCheckNode), () => {
      umbrella.active = false;
      display(man, 'man2');
    });
    drag(
      man,
      () => !umbrella.active && onto(car)(man),
      () => {
        goTo(man, this.carCheckNode);
        goTo(girl1, { x: 25, y: -255 }, 0);
        display(girl1, 'girl1_2');
        // Over her head it would stand behind the umbrella.
        girl1.children[0].y = -100;
        right(girl1);
      },
    );
  }
}
