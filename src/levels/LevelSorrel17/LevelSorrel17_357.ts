import type { Reading } from '../../engine/motion.ts';
import { level, liesLeft, Node, right, standsOnHead, tap, tilt, turnAlong, vibrate, wrong } from '../../level/words.ts';
import { twistTo } from './twist.ts';

/** He stands on the lowest step. With the phone on its side, or upside down, that is the highest. */
export class LevelSorrel17_357 extends level({
  stage: Node,
  bg: Node,
  boy1: Node,
  boy2: Node,
  boy3: Node,
  man: Node,
  podium: Node,
}) {
  openTouch() {
    const { stage, bg, boy1, boy2, boy3, man, podium } = this;
    const runners = [boy1, boy2, boy3, man];
    tap([bg, ...runners], wrong, { at: 'release' });
    const standUp = () => {
      for (const runner of runners) runner.rotation = 90;
    };
    let isInverted = false;
    const isHighest = (reading: Reading) => {
      isInverted = standsOnHead(reading);
      return isInverted || liesLeft(reading, 0.8, 0.2);
    };
    tilt(isHighest, () => {
      vibrate();
      right(this.node);
      if (isInverted) {
        for (const each of [stage, podium]) turnAlong(each, 180);
        return;
      }
      standUp();
      turnAlong(podium, -90);
    });
    // Or two fingers turn the podium that way.
    twistTo(podium, [-90], () => {
      right(this.node);
      standUp();
    });
  }
}
