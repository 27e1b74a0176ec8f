import { drag, forAWhile, goHome, level, Node, right, shake, touching } from '../../level/words.ts';

/** Twins, but one of them is built of blocks: a good shake tells which. */
export class LevelPell12_106 extends level({ girl1: Node, girl2: Node, girl1_kiss: Node, girl2_broken: Node }) {
  openTouch() {
    const { girl1, girl2, girl1_kiss, girl2_broken } = this;
    shake(() => {
      girl2.active = false;
      girl2_broken.active = true;
      right(girl2_broken, 1.5);
    });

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
