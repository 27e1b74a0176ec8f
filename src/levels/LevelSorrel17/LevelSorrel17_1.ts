import { hide, moveTo, repeat, sequence, turnTo } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  dragDecoy,
  goHome,
  inArea,
  inSight,
  inTurn,
  isSeen,
  level,
  Node,
  nothing,
  onto,
  overlap,
  pull,
  right,
  tap,
  wrong,
  wrongTap,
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
    const launch = () => {
      right(rocket);
      display(fire, 'jet');
      display(this.pad, 'smoking');
      fire.moveTo(0, -77);
      rocket.add(fire);
      rocket.run(sequence(moveTo(0.3, rocket.x, 788), hide()));
    };
    drag(fire, onto(rocket), launch, { within: inArea, back: 'never', miss: nothing });

    /** What has been held into the fire lights the rocket as well. Where the button hides it, one has to let go there. */
    const torch = (thing: Node, alight: string) => {
      let burns = false;
      const kindle = () => {
        if (burns || !overlap(thing, fire)) return;
        burns = true;
        display(thing, alight);
      };
      const pass = () => isSeen(fire, bt) && kindle();
      const light = () => {
        goHome(thing);
        launch();
      };
      const miss: Act = event => {
        kindle();
        if (!burns) wrongTap(event);
      };
      drag(thing, () => burns && onto(rocket)(thing), light, { moved: pass, miss });
    };
    torch(this.candle, 'litCandle');
    torch(this.match, 'litMatch');
    dragDecoy(this.bomb);

    pull(bt, inSight);
    const shake = () => rocket.running() || rocket.run(shaking);
    tap(
      bt,
      inTurn(() => wrong(rocket), shake),
      { still: true },
    );
  }
}
