import { display, drag, goTo, level, Node, right, touching } from '../../level/words.ts';

/** To change the tyres costs nothing when they change places. */
export class LevelPell6_41 extends level({
  wheel1: Node,
  wheel2: Node,
  car: Node,
  wheel3: Node,
  wrench: Node,
  basketball: Node,
  wheel4: Node,
}) {
  openTouch() {
    const { wheel1, wheel2 } = this;
    drag([wheel1, wheel2, this.wheel3, this.wheel4, this.wrench, this.basketball], touching(wheel1, wheel2), event => {
      const [front, rear] = [wheel1.state.startPos!, wheel2.state.startPos!];
      goTo(wheel1, rear, 0);
      goTo(wheel2, front, 0);
      display(this.car, 'happy');
      right(event, 1.5);
    });
  }
}
