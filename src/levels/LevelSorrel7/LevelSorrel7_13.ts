import { jumpBy } from '../../engine/actions.ts';
import { ask, decoy, display, drag, goHome, level, Node, onto, right, TypedAnswer } from '../../level/words.ts';

/** A fist shows no finger, scissors two and paper five. Backwards that is 520, which sounds like "I love you". */
export class LevelSorrel7_13 extends level({
  boy: Node,
  girl: Node,
  cup1: Node,
  cup2: Node,
  cupCheckNode1: Node,
  desk: Node,
  light: Node,
  answer: TypedAnswer,
}) {
  openTouch() {
    const { boy, girl, cup1, cup2 } = this;
    decoy(boy, girl, this.desk, this.light);
    let isSwapped = false;
    const swap = () => {
      isSwapped = !isSwapped;
      display(cup1, isSwapped ? 'cup1_2' : 'cup1_1');
      display(cup2, isSwapped ? 'cup2_2' : 'cup2_1');
      goHome(cup1, 0.1);
    };
    drag(cup1, onto(this.cupCheckNode1), swap);
    ask(this.answer, 520, spot => {
      display(girl, isSwapped ? 'girl3' : 'girl2');
      display(boy, 'understood');
      cup2.active = false;
      // Drunk too fast: she has the hiccups.
      this.after(0.7, () => girl.run(jumpBy(0.8, 0, 0, 24, 2)));
      right(spot, 2);
    });
  }
}
