import { hide, moveTo, repeat, sequence, turnTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  inArea,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  pull,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

const shaking = repeat(sequence(turnTo(0.08, 8), turnTo(0.16, -10), turnTo(0.08, 0)), 3);

/** The launch button launches nothing. It hides the fire that the rocket needs. */
export class LevelSorrel17_1 extends level({
  bomb: Node,
  bt: Node,
  candle: Node,
  fire: Node,
  match: Node,
  pad: Node,
  rocket: Node,
}) {
  openTouch() {
    const { bt, fire, rocket } = this;
    dragDecoy(this.bomb, this.candle, this.match);
    pull(bt, { within: inArea });
    const shake = () => rocket.running() || rocket.run(shaking);
    tap(
      bt,
      inTurn(() => wrong(rocket), shake),
      { still: true },
    );
    drag(
      fire,
      onto(rocket),
      () => {
        right(rocket);
        display(fire, 'jet');
        display(this.pad, 'smoking');
        fire.moveTo(0, -77);
        rocket.add(fire);
        rocket.run(sequence(moveTo(0.3, rocket.x, 788), hide()));
      },
      { within: inArea, back: 'never', miss: nothing },
    );
  }
}
