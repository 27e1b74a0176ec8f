import { ask, decoy, display, forAWhile, Keypad, keepTouches, level, Node, press, right } from '../../level/words.ts';

/** Month and day of today, two digits each. */
function today() {
  const now = new Date();
  return [now.getMonth() + 1, now.getDate()].map(number => `${number}`.padStart(2, '0')).join('');
}

/** The code changes every day, and the calendar asks for the date. The cook's sobs sound like 5555. */
export class LevelSorrel7_4 extends level({
  cook: Node,
  door1: Node,
  door2: Node,
  clothe: Node,
  box: Node,
  icon: Node,
  mainLayer: Node,
  phone: Node,
  keypad: Keypad,
}) {
  openTouch() {
    const { cook, door1, door2, clothe, box, mainLayer, keypad } = this;
    decoy(cook, door1);
    press(this.icon, () => (mainLayer.active = true));
    press(mainLayer, () => (mainLayer.active = false));
    keepTouches(this.phone);

    const open = (content: Node) => {
      keypad.clickClear();
      mainLayer.active = door2.active = false;
      content.active = true;
    };
    const comfort = () => forAWhile(1.5, [box, door2], () => open(box));
    ask(
      keypad,
      entry => entry === today(),
      () => {
        right(door1, 2);
        open(clothe);
        display(cook, 'glad');
      },
      { 5555: comfort },
    );
  }
}
