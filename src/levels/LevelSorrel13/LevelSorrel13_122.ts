import { scaleTo } from '../../engine/actions.ts';
import { display, hold, level, Node, press, puzzled, right, tapDecoy, whileHeld } from '../../level/words.ts';

/** Her hands are full, and the lock wants to see a finger, for longer than a moment: yours will do. */
export class LevelSorrel13_122 extends level({
  door: Node,
  lock: Node,
  scan: Node,
  bar: Node,
  lockCheckNode: Node,
  granny: Node,
  bubble: Node,
}) {
  openTouch() {
    const { door, lock, scan, bar, lockCheckNode, granny } = this;
    const patience = 1.7;
    tapDecoy(door);
    press(granny, puzzled);

    // It fills while it reads, and a finger that leaves too early sees how much was missing.
    const read = (picture: string, seconds: number, share: number) => () => {
      display(lock, picture);
      scan.stop();
      scan.run(scaleTo(seconds, 1, share));
      bar.stop();
      bar.run(scaleTo(seconds, share, 1));
    };
    whileHeld(lockCheckNode, read('reading', patience, 1), read('lock', 0.6, 0));
    hold(lockCheckNode, patience, () => {
      display(door, 'door2');
      display(granny, 'welcome');
      lock.active = this.bubble.active = false;
      right(lock);
    });
  }
}
