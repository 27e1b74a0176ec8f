import {
  drag,
  forAWhile,
  goHome,
  level,
  Node,
  nothing,
  progress,
  right,
  rub,
  shake,
  touching,
} from '../../level/words.ts';

/** Twins, but one of them is built of blocks: a good shake tells which. */
export class LevelPell12_106 extends level({ girl1: Node, girl2: Node, girl1_kiss: Node, girl2_broken: Node }) {
  openTouch() {
    const { girl1, girl2, girl1_kiss, girl2_broken } = this;
    const fallApart = () => {
      girl2.active = false;
      girl2_broken.active = true;
      right(girl2_broken, 1.5);
    };
    shake(fallApart);
    // A finger can shake them, too; and whoever begins with the other one is on the right way.
    rub(girl2, 6, fallApart, { tap: nothing });
    rub(girl1, 6, progress, { tap: nothing });

    const hug = () => {
      goHome(girl1, 0);
      goHome(girl2, 0);
      forAWhile(1, [girl1, girl1_kiss], () => {
        girl1.active = false;
        girl1_kiss.active = true;
      });
    };
    drag([girl1, girl2], touching(girl1, girl2), hug, { fingers: 2 });
  }
}
