import { burst, display, level, Node, press, right, wrong } from '../../level/words.ts';

/** Two rooms are lit already. Who still sleeps behind the third door needs more than one knock. */
export class LevelSorrel5_220 extends level({
  girl3: Node,
  door1: Node,
  door2: Node,
  door3: Node,
  night: Node,
  noise: Node,
}) {
  openTouch() {
    const { door3, night, noise } = this;
    press([this.door1, this.door2], event => {
      display(event.current, 'door2');
      wrong(event);
    });
    const wake = () => {
      noise.active = night.active = false;
      display(door3, 'door2');
      right(this.girl3);
    };
    const sound = (knocks: number) => {
      noise.active = knocks > 0;
      noise.scale = 0.5 + knocks / 8;
    };
    // Whoever rattles at it makes as much noise.
    press(door3, burst(5, wake, { counted: sound }));
  }
}
