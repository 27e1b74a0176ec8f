import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** The penguin says everything backwards, the code of its fridge as well. */
export class LevelSorrel13_18 extends level({ editBox: TypedAnswer, penguin: Node, fridge: Node }) {
  openTouch() {
    ask(this.editBox, '280917', spot => {
      display(this.fridge, 'open');
      display(this.penguin, 'fed');
      right(spot);
    });
  }
}
