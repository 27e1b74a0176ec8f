import { ask, display, knock, level, Node, NumberPad, nothing, right, shake } from '../../level/words.ts';

/** Most of the money is in the piggy bank, and three quick knocks open it, or a good shake. */
export class LevelPell6_2 extends level({ pig: Node, textNum: NumberPad }) {
  openTouch() {
    const { pig } = this;
    const counted = (knocks: number) => display(pig, ['pig', 'cracked', 'cracking', 'pig2'][knocks]);
    knock(pig, 3, nothing, { spent: nothing, counted });
    shake(() => {
      pig.state.tapIsWin = true;
      display(pig, 'pig2');
    });
    const isAll = (entry: string) => pig.state.tapIsWin === true && Number(entry) === 10;
    ask(this.textNum, isAll, spot => right(spot, 1.55));
  }
}
