import {
  display,
  displayFor,
  drag,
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
    const miss = (event: TouchEvent) => {
      if (overlap(event.current, girl)) displayFor(0.7, girl, 'girl_angry');
      wrong(event);
    };
    wield([this.clothe1, this.clothe2], nothing, { miss });
    const dress = () => {
      vanish(smallClothe);
      display(girl, 'girl2');
      right(girl);
    };
    drag(smallClothe, onto(girl), dress, { tap: nothing, miss: nothing });
  }
}
