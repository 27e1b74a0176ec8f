import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  joinFingers,
  level,
  listen,
  Node,
  nothing,
  onto,
  press,
  right,
  settle,
  stayAt,
  type TouchEvent,
  tapDecoy,
  undisturbed,
  wrong,
} from '../../level/words.ts';

/** A lift without buttons goes where its display says, and the number for that stands in the prompt. */
export class LevelSorrel5_79 extends level({
  doorBG: Node,
  door1: Node,
  door2: Node,
  guest: Node,
  monitor: Node,
  controller: Node,
  title2: Node,
}) {
  openTouch() {
    press([this.monitor, this.controller, this.guest], wrong);
    this.clickTitle();
    this.clickDoor();
  }

  private clickTitle() {
    const { title2, monitor, controller, doorBG } = this;
    const arrive = () => {
      stayAt(title2, monitor, 0);
      display(monitor, 'blank');
      this.openDoors();
      right(monitor);
    };
    // Whoever gives the number to the lift itself means the same.
    drag(title2, onto(monitor, controller, doorBG), arrive, { tap: nothing, miss: nothing });
  }

  /** Two fingers can force it for a moment. */
  private clickDoor() {
    const { doorBG, door1, door2 } = this;
    settle(door1, door2);
    tapDecoy(doorBG);
    const peep = undisturbed((_event, over) => {
      this.openDoors();
      this.after(1.5, () => {
        if (this.gameOver) return;
        goHome(door1, 0);
        goHome(door2, 0);
        over();
      });
    });
    const move = (event: TouchEvent) => {
      if (event.touches.length < 2) return;
      joinFingers(event);
      peep(event);
    };
    listen(doorBG, { move }, { fingers: 2 });
  }

  private openDoors() {
    this.door1.run(moveBy(0.8, -100, 0));
    this.door2.run(moveBy(0.8, 100, 0));
  }
}
