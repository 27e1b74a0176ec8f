import { click, display, inTurn, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Nothing is more like an owl's right eye than its left one. */
export class Level_vex3_13 extends level({
  basketball: Node,
  baseball: Node,
  toyBall: Node,
  owl: Node,
  rightEye: Node,
  rect: Node,
}) {
  openTouch() {
    const { basketball, baseball, toyBall, owl, rightEye, rect } = this;
    tap([basketball, baseball, toyBall, rightEye], wrong, { at: 'end' });
    const wink = () => display(owl, 'winking');
    // Also for whoever carries it over to the other one.
    tap(rect, inTurn(click, wink, right), { at: 'release' });
  }
}
