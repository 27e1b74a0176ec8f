import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** "At the beginning of man, his nature was good": nature sounds like surname. */
export class LevelSorrel17_315 extends level({ pupils: Node, answer: TypedAnswer }) {
  openTouch() {
    const isGood = (name: string) => /^[姓性]?本?善$/.test(name);
    ask(this.answer, isGood, spot => {
      display(this.pupils, 'cheering');
      right(spot);
    });
  }
}
