import { decoy, display, drag, goTo, level, Node, nothing, onto, right } from '../../level/words.ts';

/** Nobody can see the giraffe's head, nor what it wears. For an apple it comes down. */
export class LevelSorrel13_71 extends level({
  apple: Node,
  dishes: Node,
  overDishes: Node,
  giraffe: Node,
  refrigerator: Node,
  giraffeCheckNode: Node,
}) {
  openTouch() {
    const { apple, dishes, giraffe, overDishes } = this;
    decoy(dishes, this.refrigerator, this.giraffeCheckNode);
    drag(
      apple,
      // Let go of a little above the dish, it falls there.
      onto(overDishes, giraffe),
      () => {
        goTo(apple, { x: dishes.x, y: dishes.y + 32 }, 0.1);
        display(giraffe, 'giraffe2');
        right(apple);
      },
      { miss: nothing },
    );
  }
}
