import {
  askInVain,
  between,
  display,
  goTo,
  Keypad,
  keepTouches,
  level,
  Node,
  pan,
  press,
  right,
  showFor,
  stayAt,
  tap,
  wrong,
} from '../../level/words.ts';

/** No code charges a phone. Its cable leads out of the picture, to a plug that nobody has put in. */
export class LevelSorrel5_75 extends level({
  phone: Node,
  role: Node,
  icon: Node,
  cable: Node,
  plug: Node,
  socket: Node,
  mainLayer: Node,
  password: Keypad,
}) {
  openTouch() {
    const { phone, role, password } = this;
    keepTouches(phone);
    askInVain(password, { 204618: () => showFor(2.2, role) });
    this.clickPlug();
  }

  private clickPlug() {
    const { cable, plug, socket, mainLayer } = this;
    pan(mainLayer, { within: between({ xMin: -350, xMax: 0 }) });
    tap(socket, wrong, { still: true, shared: true });
    press(plug, () => {
      stayAt(plug, socket, 0);
      display(plug, 'plugged');
      goTo(mainLayer, { x: 0, y: 0 }, 0.5);
      this.after(0.5, () => {
        display(cable, 'cable2');
        this.role.active = false;
        this.icon.active = true;
      });
      right(this.node, 2.2);
    });
  }
}
