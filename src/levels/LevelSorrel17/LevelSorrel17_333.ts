import { scaleTo } from '../../engine/actions.ts';
import { display, drag, dragDecoy, goTo, level, Node, nothing, onto, right } from '../../level/words.ts';

/** 5+5=0 lacks a 1, and the prompt has one: it belongs before the 0. */
export class LevelSorrel17_333 extends level({
  title2: Node,
  text1: Node,
  text2: Node,
  text3: Node,
  text4: Node,
  text5: Node,
  checkNode: Node,
  balloon: Node,
  girl: Node,
}) {
  openTouch() {
    const { title2, checkNode } = this;
    dragDecoy(this.text1, this.text2, this.text3, this.text4, this.text5);
    drag(
      title2,
      onto(checkNode),
      () => {
        this.balloon.active = true;
        title2.color = '#fffdf7';
        title2.run(scaleTo(0.2, 1.7));
        goTo(title2, checkNode);
        display(this.girl, 'ten');
        right(this.node);
      },
      { tap: nothing, miss: nothing },
    );
  }
}
