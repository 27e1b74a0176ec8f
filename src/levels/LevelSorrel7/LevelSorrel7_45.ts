import { decoy, display, goTo, level, Node, press, right, shake } from '../../level/words.ts';

/** The lost girl is called 马. With 女 beside it that is a mother; and where else would she have gone? */
export class LevelSorrel7_45 extends level({ girl: Node, wall: Node, girlFlag: Node, cardCheckNode: Node }) {
  openTouch() {
    const { girl, wall, girlFlag } = this;
    decoy(wall);
    press(girlFlag, event => {
      goTo(girlFlag, this.cardCheckNode, 0.3);
      display(wall, 'found');
      display(girl, 'glad');
      right(event);
    });
    shake(() => display(girl, 'girl2'));
  }
}
