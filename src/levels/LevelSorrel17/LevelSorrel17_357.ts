import { level, liesLeft, Node, right, tap, tilt, turnAlong, vibrate, wrong } from '../../level/words.ts';

/** He stands on the lowest step, but on the outermost one, too: with the phone on its side that is the highest. */
export class LevelSorrel17_357 extends level({
  bg: Node,
  boy1: Node,
  boy2: Node,
  boy3: Node,
  man: Node,
  podium: Node,
}) {
  openTouch() {
    const { bg, boy1, boy2, boy3, man, podium } = this;
    const runners = [boy1, boy2, boy3, man];
    tap([bg, ...runners], wrong, { at: 'release' });
    tilt(
      reading => liesLeft(reading, 0.8, 0.2),
      () => {
        vibrate();
        for (const runner of runners) runner.rotation = 90;
        right(this.node);
        turnAlong(podium, -90);
      },
    );
  }
}
