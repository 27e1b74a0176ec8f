import {
  click,
  display,
  goTo,
  inTurn,
  level,
  Node,
  press,
  right,
  settle,
  startOver,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** A counting rhyme: two frogs have four eyes and eight legs, in this order. */
export class Level_10 extends level({ itemButton: [Node], answerLabel: [Node], frogs: [Node] }) {
  openTouch() {
    const { itemButton, answerLabel, frogs } = this;
    const rhyme = [itemButton[1], itemButton[4]];
    let lines: Node[] = [];
    const choose = (event: TouchEvent) => {
      const line = event.current;
      if (lines.length === 2 || lines.includes(line)) return;
      goTo(line, answerLabel[lines.length]);
      lines.push(line);
      if (lines.length < 2) return;
      if (lines.every((each, index) => each === rhyme[index])) {
        for (const frog of frogs) display(frog, 'frog_glad');
        return right(answerLabel[1]);
      }
      wrong(answerLabel[1]);
      startOver(lines, 0.5, () => {
        lines = [];
      });
    };
    settle(...itemButton);
    tap(itemButton, inTurn(click, choose));
    press(frogs, wrong);
  }
}
