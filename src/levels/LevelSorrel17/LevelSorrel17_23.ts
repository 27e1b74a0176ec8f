import { display, drag, dragDecoy, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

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
    drag(horn, onto(...animalArr), (_, animal) => {
      horn.moveTo(58, 78);
      animal.add(horn);
      display(animal, 'unicorn');
      right(animal);
    });
  }
}
