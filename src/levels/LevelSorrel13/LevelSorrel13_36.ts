import { call, easeOut, sequence, turnTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  level,
  Node,
  nothing,
  onto,
  right,
  solved,
  stayAt,
  tap,
  undisturbed,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The wheel always stops at the same words. So these have to be others. */
export class LevelSorrel13_36 extends level({
  bg: Node,
  startSpr: Node,
  boy: Node,
  targetTitle: Node,
  otherTitle: Node,
}) {
  openTouch() {
    const { bg, startSpr, boy, targetTitle, otherTitle } = this;
    let isChanged = false;
    const judge = () => {
      if (!isChanged) return wrong(bg);
      display(boy, 'brushing');
      right(bg);
    };
    const spin = undisturbed((_, over) => {
      if (isChanged) solved();
      // Full turns of the last time would be taken from the next.
      startSpr.rotation %= 360;
      const end = 5 * 360 + 308 + Math.floor(98 * Math.random());
      startSpr.run(sequence(turnTo(2, end, easeOut), call(over), call(judge)));
    });
    tap([startSpr, bg], spin, { at: 'start' });

    const replace = () => {
      isChanged = true;
      bg.adopt(targetTitle);
      // Whoever touches it there wants to turn the wheel.
      unlisten(targetTitle);
      stayAt(targetTitle, otherTitle);
      otherTitle.active = false;
    };
    // In the middle of the wheel it would only hide the button.
    drag(targetTitle, onto(otherTitle, startSpr), replace, { back: 'never', tap: nothing, miss: nothing });
  }
}
