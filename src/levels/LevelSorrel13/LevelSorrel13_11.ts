import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

const CALLS = ['救命', '救我', '来人'];

/** Whoever is awake down there isn't called anything: he calls for help. */
export class LevelSorrel13_11 extends level({ boy: Node, rescue: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, CALLS, spot => {
      display(this.boy, 'saved');
      this.rescue.active = true;
      right(spot);
    });
  }
}
