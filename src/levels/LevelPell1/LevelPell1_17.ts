import { moveBy, scaleTo, sequence, together, turnBy, wait } from '../../engine/actions.ts';
import { animate, click, display, goHome, level, Node, once, right, settle, tap, wrong } from '../../level/words.ts';

/** Paper beats a fist, so the fist becomes scissors. Whoever bothers the big one is fanned away, and has no other chance. */
export class LevelPell1_17 extends level({ hand1: Node, hand2: Node, boy: Node, man1: Node, boyParent: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { hand1, hand2, boy, man1, boyParent } = this;
    settle(boyParent);
    tap(hand1, event => {
      click();
      // Who was just being fanned away is back for it.
      boyParent.stop();
      goHome(boyParent, 0);
      Object.assign(boyParent, { rotation: 0, scale: 1 });
      hand1.active = false;
      hand2.active = true;
      display(boy, 'winner');
      display(man1, 'beaten');
      right(event, 2);
    });
    const flyOff = together(moveBy(0.5, 500, 500), turnBy(0.5, 360), scaleTo(0.5, 0.3));
    const blow = once(event => {
      click();
      animate(man1, ['man2', 'man3'], 0.4);
      boyParent.run(sequence(wait(0.2), flyOff));
      this.after(0.7, () => wrong(event));
    });
    tap([man1, boy], blow);
  }
}
