import {
  display,
  drag,
  isTurned,
  level,
  Node,
  nothing,
  OneFinger,
  overlap,
  press,
  puzzled,
  right,
  stir,
  type TouchEvent,
  tap,
  turn,
  went,
  whollyInArea,
} from '../../level/words.ts';

/** He dreams of a tug-of-war. Both take the poses of the dream, and come together. */
export class LevelPell12_1 extends level({
  dream: Node,
  dogBox: Node,
  dog_2: Node,
  girl_1: Node,
  girlBox_1: Node,
  girlBox_2: Node,
  girlBox_3: Node,
  leg: Node,
  urine: Node,
  rope: Node,
}) {
  private dogPulls = false;
  private girlPulls = false;

  openTouch() {
    const { dream, dogBox, dog_2, girl_1, girlBox_1, girlBox_2, girlBox_3, leg, urine } = this;

    const both = { within: whollyInArea(), guard: new OneFinger(), tap: undefined };
    const arePosed = () => this.dogPulls && this.girlPulls;
    const together = () => arePosed() && overlap(dog_2, girlBox_2);
    const crouch = () => {
      this.dogPulls = !this.dogPulls;
      display(dog_2, this.dogPulls ? 'dog_1' : 'dog_2');
    };
    const pull = () => this.pull();
    // In their poses only the rope is missing, and the only one hangs in the dream.
    press(dream, event => (arePosed() && went(event, 'down') > 60 ? pull() : stir(dream)));
    drag(dog_2, together, pull, {
      ...both,
      by: dogBox,
      miss: event => (event.touch.isTap ? crouch() : puzzled(event)),
    });

    const letArmHang = () => (leg.active = urine.active = false);
    const standAgain = (event: TouchEvent) => {
      if (event.touch.isTap) return;
      puzzled(event);
      this.after(0.12, () => (leg.active = this.girlPulls));
    };
    drag(girl_1, together, pull, { ...both, moved: letArmHang, miss: standAgain });
    tap(girlBox_1, () => this.lean(true), { shared: true });
    tap(girlBox_2, () => this.lean(false), { shared: true });

    const spark = () => (urine.active = isTurned(leg, [60, 90]));
    // Who takes her by that arm may as well mean her.
    const isLedToDog = ({ touch }: TouchEvent) =>
      this.dogPulls && overlap(dog_2, { ...touch.location, width: 0, height: 0 });
    const letGo = (event: TouchEvent) => (isLedToDog(event) ? pull() : spark());
    turn(leg, nothing, { by: girlBox_3, within: [0, 80], release: letGo });
  }

  private lean(pulls: boolean) {
    this.girlPulls = pulls;
    display(this.girl_1, pulls ? 'girl_2' : 'girl_1');
    this.girlBox_1.active = !pulls;
    for (const each of [this.girlBox_2, this.girlBox_3, this.leg]) each.active = pulls;
    this.urine.active = false;
  }

  private pull() {
    const { rope, dog_2, girl_1, dogBox } = this;
    this.lean(true);
    this.leg.active = false;
    rope.active = true;
    display(girl_1, 'pulling');
    dog_2.moveTo(rope.x + 135, rope.y + 8);
    girl_1.moveTo(rope.x - 130, rope.y + 90);
    right(dogBox, 1.5);
  }
}
