import {
  ask,
  click,
  display,
  goHome,
  inArea,
  Keypad,
  level,
  Node,
  nothing,
  press,
  right,
  tapDecoy,
  wield,
} from '../../level/words.ts';

/** The price list says what one wheel costs, and the car has four. */
export class LevelSorrel5_41 extends level({
  car: Node,
  boy: Node,
  icon: Node,
  password: Node,
  list: Node,
  passwordNode: Node,
  mainLayer: Node,
  keypad: Keypad,
}) {
  openTouch() {
    const { car, boy, icon, list, mainLayer } = this;
    tapDecoy(boy, car);
    wield(list, nothing, { within: inArea, back: 'never' });
    const show = (shows: boolean) => () => {
      mainLayer.active = shows;
    };
    press(this.passwordNode, show(true));
    press(mainLayer, show(false));
    press(this.password, nothing);
    ask(this.keypad, 172, spot => {
      click();
      right(spot, 2);
      show(false)();
      boy.active = false;
      display(car, 'paid');
      display(icon, 'bought');
      // It may lie on the car.
      goHome(list);
    });
  }
}
