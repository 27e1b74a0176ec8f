import { display, drag, goTo, level, Node, onto, right, tapDecoy, wrongTap } from '../../level/words.ts';

/** Three of them have names already. The one of the prompt belongs to the man who has none. */
export class LevelSorrel13_33 extends level({
  boy1: Node,
  boy2: Node,
  boy3: Node,
  boy4: Node,
  targetTitle: Node,
}) {
  openTouch() {
    const { boy1, boy2, boy3, boy4, targetTitle } = this;
    tapDecoy(boy1, boy2, boy3, boy4);
    const answers = () => {
      boy1.adopt(targetTitle);
      goTo(targetTitle, boy1.children[0]);
      display(boy1, 'present');
      right(boy1);
    };
    drag(targetTitle, onto(boy1), answers, { miss: wrongTap });
  }
}
