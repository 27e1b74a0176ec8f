import {
  display,
  displayFor,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  stayAt,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The seat beside her is taken, but her friend is glad to move to the other table. */
export class LevelSorrel5_228 extends level({
  girl1: Node,
  girl2: Node,
  man: Node,
  head: Node,
  bubble: Node,
  girlCheckNode: Node,
  boyCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl1, girl2, man, head, bubble, girlCheckNode, boyCheckNode } = this;
    /** Rows of seats and tables, from the back to the front; whoever is on the way is in front of all. */
    const [back, front, onTheWay] = [0, 2, 4];
    const seat = (person: Node, row: number) => () => (person.depth = row);
    let isFree = false;
    // There is room beside him, too, but she likes it here.
    press(
      girl1,
      inTurn(wrong, () => displayFor(1.5, bubble, 'staying')),
    );
    drag(
      girl2,
      // Whoever lets the two change places finds the seat beside him free.
      onto(girlCheckNode, head),
      () => {
        stayAt(girl2, girlCheckNode);
        girl2.depth = back;
        unlisten(girl2);
        isFree = true;
      },
      { moved: seat(girl2, onTheWay), miss: inTurn(seat(girl2, front), wrong) },
    );
    drag(
      man,
      // Whoever brings him to her means the seat beside her.
      () => isFree && onto(boyCheckNode, girl1)(man),
      () => {
        goTo(man, boyCheckNode);
        man.depth = front;
        display(man, 'man2');
        display(girl1, 'girl3');
        bubble.active = false;
        right(boyCheckNode);
      },
      { moved: seat(man, onTheWay), miss: inTurn(seat(man, back), wrong) },
    );
  }
}
