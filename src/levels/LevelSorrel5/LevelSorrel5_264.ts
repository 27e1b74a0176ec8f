import { display, dragDecoy, fading, hold, level, Node, press, right, rub, wrong } from '../../level/words.ts';

/** The towel is muddy and the soap is a cheese, but everybody has a finger. */
export class LevelSorrel5_264 extends level({
  girl1: Node,
  mud: Node,
  girlCheckNode_1: Node,
  spa: Node,
  waterCheckNode: Node,
  girl3: Node,
  soap: Node,
  towel: Node,
}) {
  openTouch() {
    const { girl1, mud, girl3 } = this;
    dragDecoy(this.soap, this.towel);
    press([girl1, this.spa], wrong);
    const clean = () => {
      mud.active = false;
      display(girl1, 'girl2');
      right(girl1);
    };
    rub(this.girlCheckNode_1, 10, clean, { counted: fading(mud, 20) });
    hold(this.waterCheckNode, 1.5, () => (girl3.active = true));
  }
}
