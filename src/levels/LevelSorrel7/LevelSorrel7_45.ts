import { display, drag, goHome, goTo, level, Node, onto, press, right, shake, wrong } from '../../level/words.ts';

/** The lost girl is called 马. With 女 beside it that is a mother; and where else would she have gone? */
export class LevelSorrel7_45 extends level({
  girl: Node,
  cup: Node,
  wall: Node,
  girlFlag: Node,
  doorCheckNode: Node,
  cardCheckNode: Node,
}) {
  openTouch() {
    const { girl, cup, wall, girlFlag, doorCheckNode } = this;
    press(wall, wrong);
    const meet = () => {
      goHome(girl, 0);
      goTo(girlFlag, this.cardCheckNode, 0.3);
      display(wall, 'found');
      display(girl, 'glad');
      right(girlFlag);
    };
    press([girlFlag, doorCheckNode], meet);
    drag(girl, onto(doorCheckNode), meet);
    shake(() => {
      display(girl, 'girl2');
      display(cup, 'spilt');
    });
  }
}
