import { display, dragDecoy, inSight, level, loose, Node, press, right } from '../../level/words.ts';

/** What is feared most lies under the biggest thing. */
export class LevelPellIP1_7 extends level({ wolf: Node, gun: Node, lid: Node, stone: Node, firewood: Node }) {
  openTouch() {
    const { wolf, gun, lid, stone, firewood } = this;
    loose([gun, stone, firewood], inSight);
    dragDecoy(wolf);
    press(lid, () => {
      display(wolf, 'washed');
      right(lid, 1.5);
    });
  }
}
