import { turnTo } from '../../engine/actions.ts';
import { drag, goTo, level, Node, nothing, overlap, press, right, rub, wrong } from '../../level/words.ts';

/** Nothing in the room holds the TV up, but the sentence above is as long as a shelf. */
export class LevelSorrel5_88 extends level({ title: Node, tv: Node, below: Node, charge: Node, cat: Node }) {
  openTouch() {
    const { title, tv, below, charge } = this;
    press(this.cat, wrong);
    const propUp = () => {
      // They are the board that the shelf lacks, in the middle of its gap.
      goTo(title, { x: tv.x, y: tv.y - (tv.height - title.height) / 2 + 5 });
      tv.run(turnTo(0.3, 45));
      right(tv);
    };
    title.leastGrip = 80;
    drag(title, () => overlap(title, below) && title.y < tv.y, propUp, { tap: nothing });

    // Rubbed long enough, it crackles; whoever only pulls at it learns that this is no help.
    const crackle = () => {
      charge.active = true;
    };
    rub(tv, 13, crackle, { pulled: wrong });
  }
}
