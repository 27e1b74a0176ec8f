import { moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  ask,
  decoy,
  display,
  drag,
  goTo,
  Keypad,
  keepTouches,
  level,
  Node,
  onto,
  press,
  puzzled,
  right,
  swipe,
  wrong,
} from '../../level/words.ts';

/** Her birthday cake is stolen. In her bag is a telephone, and everybody knows the number of the police. */
export class LevelSorrel5_209 extends level({
  ktv: Node,
  ground: Node,
  police: Node,
  theif: Node,
  girl: Node,
  mobile: Node,
  phoneCheckNode: Node,
  mainLayer: Node,
  phone: Node,
  keypad: Keypad,
}) {
  openTouch() {
    const { theif, girl, mobile, mainLayer, phone, keypad } = this;
    decoy(this.ktv, this.ground);
    press(girl, wrong);
    // He comes along, and keeps the cake.
    drag(theif, onto(girl), () => {
      goTo(theif, { x: girl.x - 60, y: girl.y + 44 }, 0);
      puzzled(theif);
    });

    // A tap shows that it can be taken out, whichever way one pulls it.
    const { x, y } = mobile;
    const peep = () => mobile.run(sequence(moveTo(0.12, x, y + 26), wait(0.3), moveTo(0.12, x, y)), 'peep');
    swipe(this.phoneCheckNode, ['up', 'left', 'right'], () => (mainLayer.active = true), { tap: peep });
    press(mainLayer, () => (mainLayer.active = false));
    keepTouches(phone);

    keypad.full = wrong;
    ask(keypad, '110', spot => {
      mainLayer.active = false;
      this.police.active = true;
      display(theif, 'sorry');
      display(girl, 'glad');
      right(spot);
    });
  }
}
