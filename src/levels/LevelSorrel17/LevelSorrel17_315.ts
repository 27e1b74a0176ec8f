import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** "At the beginning of man, his nature was good": nature sounds like surname. */
export class LevelSorrel17_315 extends level({ pupils: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, '善', spot => {
      display(this.pupils, 'cheering');
      right(spot);
    });
  }
}
