import { display, level, listen, Node, press, right, stir, swing, type TouchEvent, wrong } from '../../level/words.ts';

/** Two 3s hang on one nail. The front one upside down makes them an 8. */
export class LevelRusk4_51 extends level({
  equationLeft: Node,
  fix3: Node,
  rotate3: Node,
  carpenter: Node,
  wall: Node,
}) {
  openTouch() {
    const { equationLeft, rotate3, carpenter, wall } = this;
    press([equationLeft, carpenter, wall], wrong);

    const judge = (event: TouchEvent) => {
      if (Math.abs(rotate3.rotation) < 170) return stir(rotate3);
      rotate3.rotation = 180;
      display(carpenter, 'carpenter_glad');
      right(event);
    };
    listen(rotate3, { move: event => this.roll(event), release: judge });
  }

  /** Pulled across as well as round its nail, it follows the finger; half a turn is as far as it goes. */
  private roll({ touch: { delta, previous, location } }: TouchEvent) {
    const { rotate3 } = this;
    const pull = Math.abs(delta.x) < Math.abs(delta.y) ? delta.y : delta.x;
    const way = Math.sign(swing(rotate3.worldPoint(), previous, location)) || Math.sign(pull);
    rotate3.rotation = Math.max(-180, Math.min(180, rotate3.rotation + way * Math.abs(pull)));
  }
}
