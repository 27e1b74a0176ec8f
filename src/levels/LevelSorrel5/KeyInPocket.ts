import { scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  level,
  Node,
  once,
  onto,
  overlap,
  press,
  progress,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** Somebody has the key in his pocket. It is of iron, so a magnet gets it out; then it opens the door. */
export class KeyInPocket extends level({
  door: Node,
  boy: Node,
  key: Node,
  pin: Node,
  axe: Node,
  magnet: Node,
  keyCheckNode: Node,
  doorCheckNode: Node,
}) {
  /** Seconds to enjoy what is behind the door. */
  protected delay?: number;

  openTouch() {
    const { door, boy, key, magnet } = this;
    dragDecoy(this.pin, this.axe);
    press([boy, door], wrong);

    const attract = once(event => {
      display(boy, 'boy2');
      key.run(scaleTo(0.6, 1));
      progress(event);
    });
    wield(magnet, event => overlap(magnet, this.keyCheckNode) && attract(event), { miss: wrong });
    drag(key, onto(this.doorCheckNode), () => {
      key.active = false;
      display(door, 'door2');
      right(door, this.delay);
    });
  }
}
