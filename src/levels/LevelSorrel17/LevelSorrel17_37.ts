import {
  display,
  displayFor,
  drag,
  goTo,
  inArea,
  inTurn,
  level,
  Node,
  onto,
  press,
  progress,
  right,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Two clerks and one open counter: the second one could open the other. */
export class LevelSorrel17_37 extends level({
  counter1: Node,
  counter2: Node,
  man1: Node,
  man2: Node,
  sign: Node,
  checkNode: Node,
  roleArr: [Node],
}) {
  openTouch() {
    const { counter1, counter2, man1, man2, sign, checkNode, roleArr } = this;
    const endPos = { x: counter2.x, y: man2.y };
    press([man1, counter1, counter2, ...roleArr], wrong);
    const putAway = () => goTo(sign, counter2, 0.3);
    // The counter is open, but nobody serves there yet.
    press(sign, putAway);
    const wake = () => displayFor(1.5, man2, 'awake');
    drag(
      man2,
      onto(counter2),
      () => {
        right(man2);
        goTo(man2, endPos);
        display(man2, 'serving');
        display(man1, 'relieved');
        putAway();
        for (const [i, role] of roleArr.slice(3).entries()) role.moveTo(-roleArr[i].x, roleArr[i].y);
      },
      { by: checkNode, along: 'x', within: inArea, tap: inTurn(progress, wrongTap, wake), miss: wrongTap },
    );
  }
}
