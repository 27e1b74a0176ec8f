import { display, fading, level, Node, right, rub } from '../../level/words.ts';

/** One is snow through and through. The other one is a bear in a coat of snow. */
export class LevelIP2_31 extends level({ snowman: Node, bear: Node, bearCheckNode: Node, snow: Node }) {
  openTouch() {
    const { snowman, bear, bearCheckNode, snow } = this;
    rub(snowman, 4, () => display(snowman, 'tickled'));
    const show = () => {
      snow.active = false;
      right(bear);
    };
    rub(bearCheckNode, 10, show, { counted: fading(snow, 18) });
  }
}
