import {
  decoy,
  display,
  drag,
  hold,
  knock,
  level,
  Node,
  nothing,
  once,
  onto,
  press,
  right,
  settle,
  stayAt,
  type TouchEvent,
  whileHeld,
  wrong,
} from '../../level/words.ts';

/** Cream on the path stops who loves it. For two people one needs two of it: whoever keeps pressing the can gets more. */
export class LevelSorrel5_226 extends level({
  couple: Node,
  bubble: Node,
  man: Node,
  shit1: Node,
  shit2: Node,
  trees: [Node],
  shitCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { couple, bubble, man, shit1, shit2, shitCheckNode: path } = this;
    decoy(...this.trees);
    press([couple, man], wrong);
    const serve = (cream: Node) => {
      stayAt(cream, { x: path.x + (cream === shit1 ? -55 : 55), y: path.y }, 0.1);
      if (!shit2.active) display(bubble, 'bubble2');
      if (!shit1.state.isNotMove || !shit2.state.isNotMove) return;
      bubble.active = shit2.active = false;
      display(shit1, 'can');
      display(couple, 'couple2');
      display(man, 'man2');
      right(path);
    };
    const copy = () => {
      shit2.active = true;
      shit2.moveTo(shit1.x - 120, shit1.y - 25);
      settle(shit2);
      if (shit1.state.isNotMove) serve(shit2);
    };
    // A finger that has just copied it did not mean to drop it.
    const miss = (event: TouchEvent) => event.touch.spent || wrong(event);
    drag([shit1, shit2], onto(path, couple), ({ current }) => serve(current), { miss, tap: nothing });
    const squirt = once(copy);
    hold(shit1, 0.8, squirt, { tooSoon: nothing });
    // Others pump.
    knock(shit1, 3, squirt, { pause: nothing, spent: nothing });
    whileHeld(
      shit1,
      () => display(shit1, 'squirting'),
      () => display(shit1, 'shit'),
    );
  }
}
