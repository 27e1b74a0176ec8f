import { call, fadeIn, fadeOut, hide, sequence, wait } from '../../engine/actions.ts';
import { ask, decoy, display, Keypad, keepTouches, level, Node, press, right } from '../../level/words.ts';

/** The number of a locksmith, on a sticker beside the door. */
const HOTLINE = '4855';

/** 500 less 1 is 499, but the lock asks for four digits. */
export class LevelSorrel5_178 extends level({
  boy: Node,
  door: Node,
  password: Node,
  mainLayer: Node,
  passwordBG: Node,
  keypad: Keypad,
  ghost: Node,
}) {
  openTouch() {
    const { boy, door, password, mainLayer, ghost } = this;
    decoy(boy, door);
    press(password, () => (mainLayer.active = true));
    press(mainLayer, () => (mainLayer.active = ghost.active));
    keepTouches(this.passwordBG);
    const isCode = (entry: string) => {
      if (entry === HOTLINE) this.callLocksmith();
      return entry === '0499';
    };
    ask(this.keypad, isCode, () => {
      mainLayer.active = password.active = false;
      display(door, 'door2');
      display(boy, 'glad');
      right(door);
    });
  }

  /** Somebody comes at once, and doesn't know it either. */
  private callLocksmith() {
    const { boy, ghost } = this;
    if (ghost.active) return;
    display(boy, 'boy2');
    ghost.active = true;
    ghost.run(
      sequence(
        fadeIn(0.5),
        wait(0.8),
        fadeOut(0.1),
        hide(),
        call(() => display(boy, 'boy1')),
      ),
    );
  }
}
