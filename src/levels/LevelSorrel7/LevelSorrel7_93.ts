import {
  display,
  drag,
  forAWhile,
  goHome,
  inTurn,
  level,
  Node,
  once,
  onto,
  press,
  right,
  swipe,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Whoever lives on the screen fears only what is on the screen as well: the shadow of a hand. */
export class LevelSorrel7_93 extends level({
  boy: Node,
  hand: Node,
  face: Node,
  bt: Node,
  curtain: Node,
  ghost: Node,
  gesture: Node,
  handCheckNode: Node,
  projector: Node,
}) {
  openTouch() {
    const { boy, hand, face, bt, curtain, ghost, gesture, handCheckNode } = this;
    press([curtain, ghost], wrong);
    const reachIn = once(() => {
      hand.angle = 112;
      display(hand, 'hand2');
      gesture.active = true;
      press(handCheckNode, () => {
        display(gesture, 'gesture2');
        display(ghost, 'ghost2');
        display(boy, 'glad');
        right(this.node, 2);
      });
    });
    // Whoever pushes all of him towards the light means the same, and he may as well raise his hand.
    for (const part of [hand, boy]) swipe(part, ['right', 'up'], reachIn);
    const zap = () => {
      goHome(bt, 0);
      forAWhile(1.5, [bt, face, ghost], () => {
        bt.active = false;
        face.active = true;
        display(ghost, 'girl');
      });
    };
    // A press of its buttons or on the projector does the same, and he comes back all the same.
    const switchOver = inTurn(zap, wrongTap);
    drag(bt, onto(ghost, curtain), zap, { tap: switchOver });
    press(this.projector, switchOver);
  }
}
