import { call, moveTo, sequence, turnBy } from '../../engine/actions.ts';
import { display, goHome, grip, level, Node, right, settle, undisturbed, wrong } from '../../level/words.ts';

/** Lit at one end, the rope lasts an hour; lit at both ends at once, half of that. */
export class LevelPell8_21 extends level({ rope: Node, fire_1: Node, fire_2: Node, hand: Node, professor: Node }) {
  openTouch() {
    const { rope, fire_1, fire_2, hand, professor } = this;
    settle(fire_1, fire_2);
    /** What lies between the flames is still there. */
    const shorten = () => {
      rope.x = fire_1.x;
      rope.width = fire_2.x - fire_1.x;
      rope.children[0].x = -fire_1.x;
    };
    const burn = undisturbed(({ current: flame }, over) => {
      this.every(0, shorten);
      if (isHeld.some(held => held())) {
        hand.run(turnBy(0.5, 180));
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
      hand.run(turnBy(1, 360));
      flame.run(
        sequence(
          moveTo(1, end.x, end.y),
          call(() => {
            goHome(flame, 0);
            this.cancel(shorten);
            shorten();
            wrong(flame);
            over();
          }),
        ),
      );
    });
    const isHeld = [fire_1, fire_2].map(flame => grip(flame, burn));
  }
}
