import { call, moveTo, sequence, together, turnTo } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, right, solved, touching } from '../../level/words.ts';

/** A cone and a fluffy ball: where others see a clown, she sees an ice cream. */
export class LevelPell8_45 extends level({ hat: Node, boy: Node, hair: Node, girl: Node }) {
  openTouch() {
    const { hat, hair, girl } = this;
    decoy(girl, this.boy);
    drag([hat, hair], touching(hat, hair), () => {
      solved();
      hat.add(hair);
      hair.moveTo(5, -30);
      const served = call(() => {
        display(girl, 'girl_2');
        display(hat, 'hat_held');
        right(hat);
      });
      hat.run(sequence(together(moveTo(0.5, 0, 50), turnTo(0.5, -150)), served));
    });
  }
}
