import { ask, display, drag, goHome, Keypad, level, Node, overlap, right } from '../../level/words.ts';

/** The code is forgotten, and no key of the pad would fit it; but something lies behind the safe. */
export class LevelPell8_39 extends level({
  study: Node,
  key: Node,
  insurance: Node,
  resultLab: Keypad,
  keyParent: Node,
  collider: Node,
}) {
  openTouch() {
    const { key, insurance, keyParent, collider } = this;
    const isOut = () => key.parent === keyParent;
    drag(
      [insurance, key],
      () => (isOut() ? overlap(key, collider) : !overlap(key, insurance)),
      event => {
        if (!isOut()) return keyParent.adopt(key);
        key.active = false;
        display(insurance, 'insurance_2');
        display(this.study, 'study_glad');
        goHome(insurance);
        right(event, 1.55);
      },
    );
    ask(this.resultLab, 'dcng', spot => right(spot, 2));
  }
}
