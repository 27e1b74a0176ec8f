import { answerCalls, decoy, display, dragDecoy, level, Node, overlap, right, wield } from '../../level/words.ts';

/** A nail in a haystack is nothing to look for, but something to fish for. */
export class LevelPell8_60 extends level({
  prop_1: Node,
  prop_2: Node,
  prop_3: Node,
  prop_4: Node,
  prop_5: Node,
  prop_6: Node,
}) {
  openTouch() {
    const { prop_2: hay, prop_3: magnet, prop_5: nail, prop_6: smith } = this;
    const [depths] = hay.children;
    decoy(hay, smith);
    dragDecoy(this.prop_1, this.prop_4);
    answerCalls(magnet, hay);
    wield(magnet, event => {
      if (!overlap(magnet, depths)) return;
      magnet.add(nail);
      nail.moveTo(0, -82);
      display(smith, 'glad');
      right(event, 1.55);
    });
  }
}
