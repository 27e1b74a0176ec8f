import { call, moveTo, sequence, turnBy } from '../../engine/actions.ts';
import { type Act, display, forAWhile, grip, level, Node, onPurpose, right, solved, wrong } from '../../level/words.ts';

/** Lit at one end, the rope lasts an hour; lit at both ends at once, half of that. */
export class LevelPell8_21 extends level({
  rope: Node,
  fire_1: Node,
  fire_2: Node,
  hourHand: Node,
  hand: Node,
  professor: Node,
}) {
  openTouch() {
    const { rope, fire_1, fire_2, hourHand, hand, professor } = this;
    /** What lies between the flames is still there. */
    const shorten = () => {
      rope.x = fire_1.x;
      rope.width = fire_2.x - fire_1.x;
      rope.children[0].x = -fire_1.x;
    };
    const burn: Act = ({ current: flame }) => {
      if (isHeld.some(held => held())) {
        solved();
        this.every(0, shorten);
        hand.run(turnBy(0.5, 180));
        hourHand.run(turnBy(0.5, 15));
        fire_2.run(moveTo(0.5, 0, fire_2.y));
        fire_1.run(
          sequence(
            moveTo(0.5, 0, fire_1.y),
            call(() => {
              rope.active = fire_1.active = fire_2.active = false;
              display(professor, 'professor_glad');
              right(professor, 2);
            }),
          ),
        );
        return;
      }
      const end = flame === fire_1 ? fire_2 : fire_1;
      const burnDown = () => {
        this.every(0, shorten);
        hand.run(turnBy(1, 360));
        hourHand.run(turnBy(1, 30));
        flame.run(
          sequence(
            moveTo(1, end.x, end.y),
            call(() => wrong(flame)),
          ),
        );
      };
      const putOut = () => {
        this.cancel(shorten);
        shorten();
      };
      forAWhile(1.1, [flame, hourHand, hand], burnDown, putOut);
    };
    const isHeld = [fire_1, fire_2].map(flame => grip(flame, onPurpose(burn)));
  }
}
