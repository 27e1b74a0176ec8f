import { click, display, drag, level, Node, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** One has three and the other five, but a pip of the five is loose. */
export class LevelSorrel1_74 extends level({ diceArray: [Node], pointNode: Node }) {
  openTouch() {
    const { diceArray, pointNode } = this;
    const [upper] = diceArray;
    const [gap] = upper.children;
    press(diceArray, wrong);
    const moveOver = () => {
      stayAt(pointNode, gap, 0.1);
      display(pointNode.children[0], 'flat');
      right(this.node, 1.5);
    };
    drag(pointNode, onto(upper), moveOver, { back: 0, miss: click });
  }
}
