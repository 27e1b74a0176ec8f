import {
  type Act,
  cross,
  display,
  goTo,
  inTurn,
  isTurned,
  level,
  Node,
  nothing,
  press,
  right,
  tap,
  turn,
  went,
} from '../../level/words.ts';

/** She naps, and his hand is on its way to her biscuits. It can be pulled away from them, or one of them from the other. */
export class LevelPell12_3 extends level({
  boy: Node,
  girl: Node,
  biscuits: Node,
  shy: Node,
  hand_1: Node,
  hand_2: Node,
}) {
  openTouch() {
    const { boy, girl, biscuits, shy, hand_1, hand_2 } = this;
    press(girl, cross);
    const behave: Act = event => {
      for (const each of [hand_1, hand_2, shy]) each.active = false;
      display(boy, 'good');
      right(event, 1.5);
    };
    // Away from each other is all that he and the biscuits have to be.
    const pullAway = (thing: Node, way: 'left' | 'right', done: Act) =>
      tap(thing, event => (went(event, way) > 50 ? done(event) : cross(event)), { at: 'release', still: false });
    pullAway(boy, 'right', behave);
    const serve = () => goTo(biscuits, { x: -95, y: biscuits.y });
    pullAway(biscuits, 'left', inTurn(serve, behave));
    turn(hand_1, nothing, {
      by: hand_1.children[0],
      within: [280, 60],
      release: event => {
        if (isTurned(hand_1, [280, 340], [22, 60])) behave(event);
      },
    });
    turn(hand_2, nothing, {
      by: hand_2.children[0],
      within: [0, 50],
      release: () => {
        shy.active ||= isTurned(hand_2, [15, 50]);
      },
    });
  }
}
