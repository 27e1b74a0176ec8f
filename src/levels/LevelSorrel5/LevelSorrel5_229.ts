import {
  burst,
  click,
  display,
  displayFor,
  drag,
  goHome,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  swipe,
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
    press(girl1, wrong);
    const tear = () => {
      leaf.state.tapIsWin = true;
      display(girl2, 'girl2_2');
      unlisten(leaf);
    };
    const counted = (taps: number) => display(girl2, taps ? `sagging${Math.min(3, taps)}` : 'girl2_1');
    const weaken = inTurn(click, burst(4, tear, { counted }));
    // Pulled at or rubbed, it tears at once.
    swipe(leaf, ['up', 'down', 'left', 'right'], tear, { at: 'move', distance: 35, tap: weaken });

    const meet = (event: TouchEvent) => {
      goHome(girl2, 0.12);
      if (leaf.state.tapIsWin) return this.share();
      // Pushed against the leaf, his umbrella shows how weak it is.
      goHome(man, 0.12);
      displayFor(0.8, girl2, 'sagging2');
      wrongTap(event);
    };
    drag(man, onto(girl2), meet);
    // Eager fingers go on tapping.
    drag(girl2, onto(man), meet, { tap: event => leaf.state.tapIsWin || wrongTap(event) });
  }

  private share() {
    const { man, girl2 } = this;
    goTo(man, this.umbrellaCheckNode);
    display(man, 'man2');
    display(girl2, 'girl2_3');
    right(girl2);
  }
}
