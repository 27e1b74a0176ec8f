import { scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  fading,
  hold,
  level,
  loose,
  Node,
  nothing,
  onto,
  press,
  right,
  rub,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The man on the sign wears no skirt: children have drawn one on it with chalk. The bin hides a key, for nothing. */
export class LevelSorrel5_186 extends level({
  man: Node,
  door: Node,
  doorCheckNode: Node,
  sign1: Node,
  sign2: Node,
  signCheckNode: Node,
  trash: Node,
  key: Node,
}) {
  openTouch() {
    const { man, door, sign2, trash, key } = this;
    press([man, door], wrong);
    const clean = () => {
      sign2.active = false;
      display(man, 'relieved');
      display(door, 'door2');
      right(this.sign1);
    };
    rub(this.signCheckNode, 10, clean, { counted: fading(sign2, 22), tap: nothing });

    hold(trash, 1.5, () => {
      unlisten(trash);
      trash.run(scaleTo(0.5, 1.4));
      loose(trash);
      drag(key, onto(this.doorCheckNode), () => {
        key.active = false;
        display(door, 'door2');
      });
    });
  }
}
