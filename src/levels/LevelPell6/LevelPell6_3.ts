import { ask, level, right, TypedAnswer } from '../../level/words.ts';

/** A mirror shows the code the wrong way round. */
export class LevelPell6_3 extends level({ textNum: TypedAnswer }) {
  openTouch() {
    const isCode = (entry: string) => Number.parseInt(entry, 10) === 80812;
    ask(this.textNum, isCode, spot => right(spot, 1.55));
  }
}
