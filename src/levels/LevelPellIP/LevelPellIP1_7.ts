import {
  anywhere,
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  inSight,
  level,
  loose,
  Node,
  right,
} from '../../level/words.ts';

/** Where it can be used on him. */
const beside = { x: -20, y: -130 };

/** What is feared most lies under the biggest thing. */
export class LevelPellIP1_7 extends level({ wolf: Node, gun: Node, lid: Node, stone: Node, firewood: Node }) {
  openTouch() {
    const { wolf, gun, lid, stone, firewood } = this;
    loose([gun, stone, firewood], inSight);
    dragDecoy(wolf);
    const wash = () => {
      display(wolf, 'washed');
      goTo(lid, beside);
      goHome(stone);
      right(lid, 1.5);
    };
    drag(lid, anywhere, wash, { tap: wash, back: 'never' });
  }
}
