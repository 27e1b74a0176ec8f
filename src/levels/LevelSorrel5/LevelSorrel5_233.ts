import { display, drag, goHome, goTo, level, Node, onto, overlap, press, right, wrong } from '../../level/words.ts';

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
    press([car, this.girl2], wrong);
    const takeUmbrella = () => {
      umbrella.active = false;
      display(man, 'man2');
    };
    drag(umbrella, onto(this.boyCheckNode), takeUmbrella);
    const meet = () => {
      goTo(man, this.carCheckNode);
      goTo(girl1, { x: 25, y: -242 }, 0);
      display(girl1, 'girl1_2');
      // Over her head her name would stand behind the umbrella.
      girl1.children[0].moveTo(92, 62);
      right(girl1);
    };
    const fetch = () => {
      takeUmbrella();
      goHome(man);
    };
    drag(
      man,
      () => overlap(man, umbrella.active ? umbrella : car),
      () => (umbrella.active ? fetch() : meet()),
    );
    drag(girl1, () => !umbrella.active && overlap(girl1, man), meet);
  }
}
