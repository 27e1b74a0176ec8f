import { fadeOut, sequence, show, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  forAWhile,
  goHome,
  goTo,
  knock,
  level,
  Node,
  nothing,
  OneFinger,
  onto,
  press,
  right,
  settleAt,
  trade,
  wrong,
} from '../../level/words.ts';

/** The door for dogs is taken, the one for cats is free. A sign is soon moved. */
export class LevelSorrel5_84 extends level({
  boy: Node,
  door1: Node,
  door2: Node,
  female: Node,
  men: Node,
  tree: Node,
  key: Node,
  doll: Node,
}) {
  openTouch() {
    const { boy, door1, door2, female, men, key } = this;
    press([boy, door1, door2], wrong);
    const guard = new OneFinger();
    const enter = () => {
      display(boy, 'relieved');
      // Up to its doorstep.
      goTo(boy, { x: door1.x, y: boy.y + 180 }, 0.4);
      right(door1);
    };
    trade([female, men], enter, { guard, miss: nothing });

    const [lock] = door2.children;
    drag(key, onto(lock), this.openTaken, { guard, tap: undefined });
    knock(this.tree, 5, () => {
      key.active = true;
      settleAt(key, { x: key.x, y: key.y - 50 });
      goHome(key);
    });
  }

  /** Who sits in there is surprised, and soon left alone again. */
  private openTaken = () => {
    const { door2, men, key, doll } = this;
    key.active = false;
    goHome(men, 0);
    forAWhile(3.1, [door2, men, doll], () => {
      men.active = false;
      display(door2, 'door2_2');
      doll.run(sequence(wait(0.7), show(), wait(1.8), fadeOut(0.6)));
    });
  };
}
