import {
  ask,
  between,
  display,
  drag,
  goHome,
  goTo,
  isOn,
  Keypad,
  level,
  Node,
  onto,
  right,
  type TouchEvent,
  touching,
  wrong,
} from '../../level/words.ts';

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
    const open = (event: TouchEvent) => {
      key.active = false;
      display(insurance, 'insurance_2');
      display(this.study, 'study_glad');
      goHome(insurance);
      right(event, 1.55);
    };
    const table = insurance.y;
    drag(insurance, touching(key, collider), open, {
      within: between({ xMin: -160, xMax: 160, yMin: table }),
      back: 'never',
      tap: wrong,
      miss: () => goTo(insurance, { x: insurance.x, y: table }, 0.1),
    });
    // It can also be pulled out by its ring, and then it is in front of the safe.
    drag(key, onto(collider), open, {
      start: () => keyParent.adopt(key),
      back: 'never',
      miss: event => isOn(event, insurance) && wrong(event),
    });
    ask(this.resultLab, 'dcng', spot => right(spot, 2));
  }
}
