import {
  display,
  drag,
  forAWhile,
  level,
  Node,
  nothing,
  onto,
  overlap,
  press,
  right,
  type TouchEvent,
  vanish,
  wield,
  wrong,
} from '../../level/words.ts';

/** What lies in the snow fits a doll and a dog. The warm jacket for her is a word. */
export class LevelSorrel5_36 extends level({ clothe1: Node, clothe2: Node, girl: Node, smallClothe: Node }) {
  openTouch() {
    const { girl, smallClothe } = this;
    press(girl, wrong);
    const refuse = () => {
      display(girl, 'girl_angry');
      return () => display(girl, 'girl1');
    };
    for (const clothe of [this.clothe1, this.clothe2]) {
      const miss = (event: TouchEvent) => {
        if (overlap(clothe, girl)) forAWhile(0.7, refuse);
        wrong(event);
      };
      wield(clothe, nothing, { miss });
    }
    const dress = () => {
      vanish(smallClothe);
      display(girl, 'girl2');
      right(girl);
    };
    drag(smallClothe, onto(girl), dress, { tap: undefined, miss: nothing });
  }
}
