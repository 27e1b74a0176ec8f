import { distance } from '../../engine/geometry.ts';
import { display, drag, dragDecoy, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** Where a horse wears its horn. */
const FOREHEAD = { x: 58, y: 78 };

/** Where there is no unicorn, any horse becomes one by a horn. */
export class LevelSorrel17_23 extends level({
  animalArr: [Node],
  garbage: Node,
  grass1: Node,
  grass2: Node,
  horn: Node,
}) {
  openTouch() {
    const { animalArr, horn } = this;
    dragDecoy(this.garbage, this.grass1, this.grass2);
    tapDecoy(...animalArr);
    const away = (animal: Node) => distance(horn.worldPoint(), animal.worldPoint(FOREHEAD));
    const nearest = () => [...animalArr].sort((a, b) => away(a) - away(b))[0];
    drag(horn, onto(...animalArr), () => {
      const animal = nearest();
      horn.moveTo(FOREHEAD.x, FOREHEAD.y);
      animal.add(horn);
      display(animal, 'unicorn');
      right(animal);
    });
  }
}
