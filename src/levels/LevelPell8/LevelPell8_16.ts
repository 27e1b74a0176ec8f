import { moveTo, sequence } from '../../engine/actions.ts';
import {
  decoy,
  display,
  dragDecoy,
  isHome,
  level,
  liesLeft,
  listen,
  Node,
  overlap,
  progress,
  right,
  tilt,
  wield,
} from '../../level/words.ts';

/** So far the matches slide to and fro in their closed box. */
const PLAY = 46;

/** A match slides out of its box when the phone is tilted; struck on the box, it lights the fuse. */
export class LevelPell8_16 extends level({
  bat: Node,
  box_1: Node,
  box_2: Node,
  match: Node,
  collider: Node,
  collider_2: Node,
  fire: Node,
  bomb: Node,
  spark: Node,
}) {
  openTouch() {
    const { bat, box_1, box_2, match, fire, bomb, spark } = this;
    const [fuse] = bomb.children;
    const [tray] = box_1.children;
    decoy(bomb);
    dragDecoy(bat, box_1);
    const slide = (x: number) => moveTo(0.15, x, tray.y);
    // Whoever takes the box hears them, and sees that it is not glued up.
    listen(box_1, { start: () => tray.run(sequence(slide(-PLAY), slide(PLAY), slide(-PLAY), slide(0))) });
    tilt(
      reading => {
        if (!tray.running()) tray.run(moveTo(0.1, PLAY * Math.max(-1, Math.min(1, reading.x * 2)), tray.y));
        return liesLeft(reading) && isHome(bat) && isHome(box_1);
      },
      () => {
        box_1.active = false;
        box_2.active = match.active = true;
      },
    );
    wield(match, event => {
      if (!fire.active && overlap(this.collider, this.collider_2)) {
        fire.active = true;
        progress(event);
      }
      if (!fire.active || !overlap(fire, fuse)) return;
      spark.active = true;
      right(event, 1.5);
      this.after(0.5, () => {
        spark.active = match.active = false;
        display(bomb, 'boom');
      });
    });
  }
}
