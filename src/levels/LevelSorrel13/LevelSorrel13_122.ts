import { display, hold, level, listen, Node, right, tapDecoy } from '../../level/words.ts';

/** Her hands are full, and the lock wants to see a finger, for longer than a moment: yours will do. */
export class LevelSorrel13_122 extends level({ door: Node, lock: Node, lockCheckNode: Node, granny: Node }) {
  openTouch() {
    const { door, lock, lockCheckNode } = this;
    tapDecoy(door);
    listen(lockCheckNode, { start: () => display(lock, 'reading'), release: () => display(lock, 'lock') });
    hold(lockCheckNode, 1.7, () => {
      display(door, 'door2');
      display(this.granny, 'welcome');
      lock.active = false;
      right(lock);
    });
  }
}
