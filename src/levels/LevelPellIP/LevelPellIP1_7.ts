import { anywhere, display, drag, dragDecoy, inSight, level, loose, Node, right } from '../../level/words.ts';

/** What is feared most lies under the biggest thing. */
export class LevelPellIP1_7 extends level({ wolf: Node, gun: Node, lid: Node, stone: Node, firewood: Node }) {
  openTouch() {
    const { wolf, gun, lid, stone, firewood } = this;
    loose([gun, stone, firewood], inSight);
    dragDecoy(wolf);
    const wash = () => {
      display(wolf, 'washed');
      right(lid, 1.5);
    };
    drag(lid, anywhere, wash, { tap: wash, back: 'never' });
  }
}
