import { scaleTo } from '../../engine/actions.ts';
import { display, level, Node, pull, right, showFor, whileHeld, wrong } from '../../level/words.ts';

/** A balloon with a hole: while one finger keeps it shut, another one pumps. */
export class LevelPell8_2 extends level({ party: Node, handle: Node, balloon: Node, hole: Node, air: Node }) {
  openTouch() {
    const { handle, balloon, hole, air } = this;
    const size = balloon.scale;
    const shut = () => balloon.stop();
    const open = () => balloon.run(scaleTo(1, size));
    const isShut = whileHeld(hole, shut, open);

    const blowUp = () => {
      balloon.scale *= 1.1;
      if (balloon.scale <= 1.5) return;
      display(hole, 'plaster');
      display(this.party, 'party_glad');
      right(balloon);
    };
    const leak = () => {
      if (air.active) return;
      wrong(balloon);
      showFor(0.3, air);
    };
    let up = true;
    pull(handle, {
      along: 'y',
      within: ({ y }) => y > -50 && y < 10,
      moved() {
        if (handle.y > -30) up = true;
        else if (up && handle.y < -30) {
          up = false;
          isShut() ? blowUp() : leak();
        }
      },
    });
  }
}
