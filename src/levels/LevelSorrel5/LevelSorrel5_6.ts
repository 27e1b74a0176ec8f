import {
  display,
  drag,
  inArea,
  isHidden,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** There is no place for it in a bus; but the word of the prompt is a cape, too, and fits behind the real one. */
export class LevelSorrel5_6 extends level({ title2: Node, tshirt: Node, girl: Node }) {
  openTouch() {
    const { title2, tshirt, girl } = this;
    press(girl, wrong);
    const hidden = () => {
      display(girl, 'glad');
      right(title2);
    };
    drag(tshirt, () => isHidden(title2, tshirt), hidden, { within: inArea });
    const tuckBehind = () => {
      stayAt(title2, tshirt);
      hidden();
    };
    drag(title2, onto(tshirt), tuckBehind, { tap: nothing, miss: nothing });
  }
}
