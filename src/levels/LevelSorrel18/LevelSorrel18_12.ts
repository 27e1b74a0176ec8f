import { fadeOut, moveBy, moveTo, sequence, turnBy } from '../../engine/actions.ts';
import {
  type Act,
  bearing,
  click,
  display,
  eachFrame,
  goTo,
  inArea,
  level,
  listen,
  Node,
  overlap,
  placeOf,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** No jet gets past the umbrella, but the bridge under his feet is half of cardboard. */
export class LevelSorrel18_12 extends level({
  board1: Node,
  board2: Node,
  hand: Node,
  boy: Node,
  man: Node,
  sharp: Node,
  umbrella: Node,
  bullet: Node,
}) {
  openTouch() {
    const { board1, board2, hand, boy, man, sharp, umbrella, bullet } = this;
    const muzzle = bullet.position;
    let isFlying = false;
    // As long as the jet flies, nobody knows.
    const miss: Act = event => isFlying || wrong(event);
    tap([man, umbrella, board1, board2, sharp], miss, { at: 'end', still: true });

    // Wherever it is held, it points at the finger.
    const aim: Act = ({ touch }) => {
      if (!isFlying) hand.rotation = bearing(hand.worldPoint(), touch.location);
    };
    /** The jet is a part of the pistol, so it flies where that points. */
    const fire = () => {
      if (isFlying) return;
      isFlying = true;
      click();
      bullet.opacity = 255;
      bullet.run(moveBy(2, 1000, 0));
    };
    for (const part of [hand, boy]) listen(part, { move: aim, release: fire });

    const dry = () => {
      bullet.stop();
      bullet.opacity = 0;
      bullet.moveTo(muzzle.x, muzzle.y);
    };
    const fall = () => {
      dry();
      display(board2, 'soaked');
      board2.run(fadeOut(0.5));
      display(man, 'fallen');
      goTo(umbrella, { x: -20, y: -320 }, 0.9);
      man.run(sequence(moveTo(0.5, sharp.x, sharp.y + 42), turnBy(0.1, 90)));
      display(boy, 'glad');
      right(board1);
    };
    eachFrame(() => {
      if (!isFlying) return;
      const isStopped = [umbrella, board1].some(shield => overlap(bullet, shield));
      if (!isStopped && overlap(bullet, board2)) return fall();
      if (!isStopped && inArea(placeOf(bullet), bullet)) return;
      dry();
      isFlying = false;
    });
  }
}
