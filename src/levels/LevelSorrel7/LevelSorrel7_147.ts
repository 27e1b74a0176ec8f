import { call, fadeIn, moveBy, on, place, sequence } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  goTo,
  level,
  liesLeft,
  Node,
  onto,
  overlap,
  press,
  right,
  showFor,
  tilt,
  wrong,
} from '../../level/words.ts';

/** The character for autumn is grain beside fire. The ink is enough for the grain, and a lamp is the fire. */
export class LevelSorrel7_147 extends level({
  girl: Node,
  paper: Node,
  word: Node,
  pen: Node,
  bottle: Node,
  box1: Node,
  box2: Node,
  match: Node,
  warning: Node,
}) {
  private isWritten = false;
  private isLit = false;

  openTouch() {
    const { girl, word, pen, bottle, box1 } = this;
    press([girl, box1, this.box2], wrong);
    const isOnPaper = (thing: Node) => overlap(thing, word.worldBox);
    drag(
      pen,
      () => !this.isWritten && isOnPaper(pen),
      () => this.write(),
    );
    const shine = () => {
      goTo(bottle, { x: word.x + 30, y: word.y });
      word.run(fadeIn(0.2));
      display(girl, 'girl2');
      right(bottle);
    };
    drag(bottle, () => this.isLit && isOnPaper(bottle), shine);
    tilt(liesLeft, () => {
      goTo(box1, { x: -39, y: -243 }, 0.4);
      this.clickMath();
    });
  }

  private write() {
    const { pen, word } = this;
    this.isWritten = pen.state.isNotMove = true;
    const start = place(word.x - 70, word.y + pen.height / 2);
    const rest = call(() => {
      display(pen, 'dry');
      pen.state.isNotMove = false;
      goHome(pen, 0.12);
    });
    pen.run(sequence(start, moveBy(1, 100, 0), on(word, fadeIn(0.4)), rest));
  }

  private clickMath() {
    const { match, bottle, box2: matchbox } = this;
    let burns = false;
    const strike = () => {
      if (burns || !overlap(match, matchbox)) return;
      burns = true;
      display(match, 'match2');
    };
    const light = (target: Node) => {
      // Struck and put down again, it waits beside its box.
      if (target === matchbox) return goHome(match, 0);
      match.active = false;
      display(bottle, 'bottle2');
      this.isLit = true;
    };
    drag(
      match,
      () => burns && onto(bottle, matchbox)(match),
      (_, target) => light(target),
      {
        moved: strike,
        miss: event => {
          // A burning match is fire as well, but not for long on paper.
          if (burns && overlap(match, this.paper)) showFor(1.2, this.warning);
          wrong(event);
        },
      },
    );
  }
}
