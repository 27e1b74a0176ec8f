import {
  decoy,
  display,
  drag,
  fading,
  forAWhile,
  goHome,
  isOut,
  level,
  Node,
  nothing,
  right,
  scrub,
  shake,
  wrongTap,
} from '../../level/words.ts';

/** Her shirt hangs dripping on the line. No sun is as quick as a hand that shakes it. */
export class LevelSorrel5_271 extends level({ girl1: Node, girl2: Node, man: Node, tshirt: Node, wet: Node }) {
  openTouch() {
    const { girl1, girl2, man, tshirt, wet } = this;
    decoy(man, girl2);
    const release = () => goHome(tshirt, 0.15);
    const dry = () => {
      wet.active = false;
      display(girl1, 'glad');
      display(girl2, 'girl2Glad');
      display(man, 'relieved');
      right(girl1);
      release();
    };
    scrub(tshirt, tshirt, 10, dry, { counted: fading(wet, 20), release, tap: wrongTap });
    shake(dry);
    drag(girl1, isOut, () => this.missHer(), { fingers: 2, back: 0, miss: nothing });
  }

  /** The trainer looks for her where she has just been standing. */
  private missHer() {
    const { girl1, man } = this;
    goHome(girl1, 0);
    forAWhile(1.5, [girl1, man], () => {
      girl1.active = false;
      display(man, 'man2');
      man.x = 20;
    });
  }
}
