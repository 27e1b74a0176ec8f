import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** A mirror shows the code the wrong way round. */
export class LevelPell6_3 extends level({ mirror: Node, textNum: TypedAnswer }) {
  openTouch() {
    const isCode = (entry: string) => Number.parseInt(entry, 10) === 80812;
    ask(this.textNum, isCode, spot => {
      display(this.mirror, 'solved');
      right(spot, 1.55);
    });
  }
}
