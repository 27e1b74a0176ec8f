import { call, hide, moveTo, place, sequence, show, turnBy, wait } from '../../engine/actions.ts';
import { ask, level, Node, NumberPad, right } from '../../level/words.ts';

/** Where one gets on and off, and where the bus has left the picture. */
const DOOR = { x: 95, y: -26 };
const KERB = { x: 95, y: -236 };
const AWAY = 640;

/** Of five passengers one gets off and three get on. But somebody drives, and two lie in the pram. */
export class LevelSorrel16_5 extends level({
  peopleLayer: Node,
  wheel1: Node,
  wheel2: Node,
  smoke: Node,
  door: Node,
  girl3: Node,
  seat3: Node,
  girl2: Node,
  girl1: Node,
  boy: Node,
  freeSeats: [Node],
  light: Node,
  twins: Node,
  numLayer: Node,
  btLayer: NumberPad,
}) {
  openTouch() {
    const { door, seat3, smoke, btLayer } = this;
    this.drive(2.3, 0);
    this.after(2.3, () => {
      smoke.active = door.active = seat3.active = false;
      this.getOff();
      this.getOn(this.girl2, 0.8, 0);
      this.getOn(this.girl1, 1.5, 1);
      this.getOn(this.boy, 1.9, 2);
    });
    this.after(4.8, () => {
      door.active = btLayer.node.active = true;
      this.drive(1.4, AWAY);
    });
    ask(btLayer, 10, spot => {
      for (const answer of [this.light, this.twins, this.numLayer]) answer.active = true;
      right(spot, 3.5);
    });
  }

  private drive(seconds: number, x: number) {
    const { peopleLayer, wheel1, wheel2, smoke } = this;
    smoke.active = true;
    peopleLayer.run(
      sequence(
        moveTo(seconds, x, peopleLayer.y),
        call(bus => (bus.active = x < AWAY)),
      ),
    );
    for (const wheel of [wheel1, wheel2]) wheel.run(turnBy(seconds, 720));
  }

  private getOff() {
    const { girl3 } = this;
    const pause = wait(0.4);
    const outside = call(() => (girl3.scale = 1));
    girl3.scale = 0.7;
    girl3.run(
      sequence(
        place(DOOR.x, DOOR.y),
        show(),
        pause,
        outside,
        place(KERB.x + 90, KERB.y),
        pause,
        place(KERB.x + 170, KERB.y),
        pause,
        hide(),
      ),
    );
  }

  private getOn(person: Node, delay: number, seat: number) {
    const inside = call(() => (person.scale = 0.7));
    const sitDown = call(() => (this.freeSeats[seat].active = true));
    person.run(
      sequence(
        wait(delay),
        place(KERB.x, KERB.y),
        wait(0.3),
        inside,
        place(DOOR.x, DOOR.y),
        wait(0.3),
        hide(),
        sitDown,
      ),
    );
  }
}
