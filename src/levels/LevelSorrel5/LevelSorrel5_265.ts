import { decoy, display, drag, goTo, level, Node, onto, press, right, spread, wrong } from '../../level/words.ts';

/** Her scarf is caught in the doors of the lift. Two fingers open them, and who waits there is greeted first. */
export class LevelSorrel5_265 extends level({
  table: Node,
  elevator: Node,
  door: Node,
  girl: Node,
  man: Node,
  kiss: Node,
}) {
  private isMoveMan = false;

  openTouch() {
    const { door, man } = this;
    decoy(this.table, this.elevator);
    // One finger alone can't push them open.
    press(door, wrong);
    const open = () => {
      display(door, 'door2');
      right(door);
      this.greet();
    };
    spread(door, open, { travel: 30, distance: 110 });
    const come = () => {
      this.isMoveMan = true;
      // Beside the doors: two fingers need them free.
      goTo(man, { x: door.x - 165, y: man.state.startPos!.y }, 0.15);
    };
    const leave = () => {
      this.isMoveMan = false;
    };
    drag(man, onto(this.elevator), come, { miss: leave, back: 0.15 });
  }

  private greet() {
    const { girl, man, kiss, isMoveMan } = this;
    display(man, 'glad');
    girl.active = man.active = !isMoveMan;
    kiss.active = isMoveMan;
  }
}
