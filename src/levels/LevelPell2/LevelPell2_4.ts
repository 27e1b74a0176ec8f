import { call, moveBy, sequence, turnTo } from '../../engine/actions.ts';
import {
  click,
  display,
  inTurn,
  level,
  Node,
  once,
  right,
  solved,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** So far the arm turns until its hand is at the tower. */
const RAISED = 80;

/** In the photo a raised hand props the tower up. Without it the tower lies down, and there is no other chance. */
export class LevelPell2_4 extends level({ tower: Node, boy: Node, badboy: Node, hand: Node, nearHand: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { tower, boy, badboy, hand, nearHand } = this;
    let isDecided = false;
    const isPropped = () => hand.rotation === RAISED;
    const raise = once(() => {
      nearHand.active = false;
      hand.run(turnTo(0.1, RAISED));
    });
    tap([hand, nearHand], inTurn(click, raise));

    const collapse = (event: TouchEvent) => {
      tower.run(turnTo(1.5, 90));
      display(boy, 'startled');
      wrong(event);
    };
    const shoot = (event: TouchEvent) => {
      display(badboy, 'badboy_2');
      if (!isPropped()) return collapse(event);
      display(boy, 'glad');
      right(event);
    };
    const decide = (act: (event: TouchEvent) => void) => (event: TouchEvent) => {
      if (isDecided) return;
      isDecided = true;
      click();
      act(event);
    };
    tap(tower, event => (isPropped() ? click() : decide(collapse)(event)));
    tap(
      [boy, badboy],
      decide(event => {
        if (isPropped()) solved();
        badboy.run(
          sequence(
            moveBy(1, 120, 0),
            call(() => shoot(event)),
          ),
        );
      }),
    );
  }
}
