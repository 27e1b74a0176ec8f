import { display, isTurned, level, Node, nothing, press, puzzled, right, stir, turn } from '../../level/words.ts';

/** She naps, and his hand is on its way to her biscuits. It can be turned back, or pulled down from them. */
export class LevelPell12_3 extends level({
  boy: Node,
  girl: Node,
  biscuits: Node,
  shy: Node,
  hand_1: Node,
  hand_2: Node,
}) {
  openTouch() {
    const { boy, girl, biscuits, shy, hand_1, hand_2 } = this;
    press([boy, girl, biscuits], puzzled);
    turn(hand_1, nothing, {
      by: hand_1.children[0],
      within: [280, 60],
      release: event => {
        // Slapped, it stirs, but stays.
        if (!isTurned(hand_1, [280, 340], [22, 60])) return stir(hand_1);
        for (const each of [hand_1, hand_2, shy]) each.active = false;
        display(boy, 'good');
        right(event, 1.5);
      },
    });
    turn(hand_2, nothing, {
      by: hand_2.children[0],
      within: [0, 50],
      release: () => {
        shy.active ||= isTurned(hand_2, [15, 50]);
      },
    });
  }
}
