import {
  type Act,
  display,
  drag,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  right,
  tap,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** All chests are empty, as one sees at a touch, until somebody puts in the coins that the prompt talks about. */
export class LevelSorrel17_96 extends level({ boxArr: [Node], text2: Node }) {
  openTouch() {
    const { boxArr, text2 } = this;
    const close = whilePlaying(({ current: box }) => display(box, 'box1'));
    const peep: Act = event => {
      display(event.current, 'empty');
      this.after(1.2, () => close(event));
    };
    tap(boxArr, inTurn(peep, wrong), { at: 'release' });
    drag(
      text2,
      onto(...boxArr),
      (_, box) => {
        text2.opacity = 0;
        display(box, 'box2');
        right(box);
      },
      { tap: nothing, miss: nothing },
    );
  }
}
