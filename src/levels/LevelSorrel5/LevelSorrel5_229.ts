import { holds } from '../../engine/geometry.ts';
import {
  type Act,
  decoy,
  display,
  displayFor,
  drag,
  goHome,
  goTo,
  inTurn,
  knock,
  level,
  listen,
  Node,
  nothing,
  onto,
  progress,
  right,
  type TouchEvent,
  unlisten,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Nobody here needs his umbrella, until a lotus leaf gives way: it drips already, and sags with every tap. */
export class LevelSorrel5_229 extends level({
  girl1: Node,
  man: Node,
  girl2: Node,
  leaf: Node,
  umbrellaCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl1, man, girl2, leaf } = this;
    decoy(girl1);
    const counted = (taps: number) => display(girl2, taps ? `sagging${Math.min(3, taps)}` : 'girl2_1');
    const share = () => {
      goHome(girl2, 0.12);
      goTo(man, this.umbrellaCheckNode);
      display(man, 'man2');
      display(girl2, 'girl2_3');
      right(girl2);
    };
    const tear = () => {
      girl2.state.tapIsWin = true;
      display(girl2, 'girl2_2');
      unlisten(girl2);
      // Eager fingers go on tapping.
      drag(girl2, onto(man), share, { tap: nothing });
    };
    knock(girl2, 4, tear, { counted, pause: inTurn(progress, wrong) });
    /** Pushed against the leaf, his umbrella shows how weak it is. */
    const bump: Act = event => {
      goHome(man, 0.12);
      displayFor(0.8, girl2, 'sagging2');
      wrongTap(event);
    };
    /** Pulled at or rubbed, the leaf itself tears. */
    const isTorn = ({ touch }: TouchEvent) => !touch.isStill && holds(leaf.worldBox, touch.start);
    // Whoever leads her to him finds out how weak it is, too.
    listen(girl2, { end: event => isTorn(event) && tear(), cancel: event => (isTorn(event) ? tear() : bump(event)) });
    drag(man, onto(girl2), event => (girl2.state.tapIsWin ? share() : bump(event)));
  }
}
