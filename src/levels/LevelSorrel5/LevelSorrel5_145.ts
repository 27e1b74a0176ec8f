import { decoy, display, drag, level, Node, onto, press, right, vanishInto } from '../../level/words.ts';

/** Fruit is neither small nor quite round, however much of it she eats; the full stop behind the prompt is both. */
export class LevelSorrel5_145 extends level({
  girl: Node,
  mouseCheckNode: Node,
  pear: Node,
  apple: Node,
  bananas: Node,
  text2: Node,
}) {
  openTouch() {
    const { girl, mouseCheckNode: mouth, text2: stop } = this;
    const fruits = [this.pear, this.apple, this.bananas];
    decoy(girl);
    for (const fruit of fruits)
      drag(fruit, onto(mouth), () => {
        vanishInto(fruit, mouth);
        if (fruits.every(fruit => fruit.state.isNotMove)) display(girl, 'girl2');
      });
    press(stop, () => {
      stop.color = '#ff0000';
      right(stop);
    });
  }
}
