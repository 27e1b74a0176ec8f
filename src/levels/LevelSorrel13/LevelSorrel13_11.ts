import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** Whoever is awake down there isn't called anything: he calls for help. */
export class LevelSorrel13_11 extends level({ boy: Node, rescue: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, '救命', spot => {
      display(this.boy, 'saved');
      this.rescue.active = true;
      right(spot);
    });
  }
}
