import { blink, call, hide, moveTo, sequence, wait } from '../../engine/actions.ts';
import { display, drag, level, Node, right, solved, touching } from '../../level/words.ts';

/** Three of a kind in a row vanish: he only has to trade places with the third of the triplets. */
export class LevelPell5_166 extends level({ machine: Node, role_1: Node, role: Node }) {
  openTouch() {
    const { machine, role_1, role } = this;
    const third = role.children[2];
    const [his, hers] = [role_1.position, third.position];
    drag([machine, role_1, ...role.children], touching(role_1, third), () => {
      solved();
      role_1.moveTo(hers.x, hers.y);
      third.moveTo(his.x, his.y);
      role.run(sequence(blink(1, 2), hide()));
      const arrive = call(() => {
        display(role_1, 'paid');
        right(role_1, 1.2);
      });
      role_1.run(sequence(wait(1), moveTo(1, -36, 166), arrive));
    });
  }
}
