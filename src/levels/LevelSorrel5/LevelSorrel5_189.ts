import { decoy, display, gripTogether, level, listen, Node, right, spread, whilePlaying } from '../../level/words.ts';

/** Twins do everything together, and so do their candles: one that is touched alone goes out again. */
export class LevelSorrel5_189 extends level({
  windowBG: Node,
  windowSpr: Node,
  cake: Node,
  twins: Node,
  fire1: Node,
  fire2: Node,
  fireNode1: Node,
  fireNode2: Node,
}) {
  openTouch() {
    const { windowBG, windowSpr, cake, twins, fire1, fire2, fireNode1, fireNode2 } = this;
    decoy(windowBG, cake);
    spread(windowBG, () => display(windowSpr, 'window2'));

    const burn = (flame: Node, opacity: number) => whilePlaying(() => (flame.opacity = opacity));
    listen(fireNode1, { start: burn(fire1, 255), release: burn(fire1, 0) });
    listen(fireNode2, { start: burn(fire2, 255), release: burn(fire2, 0) });
    gripTogether([fireNode1, fireNode2], () => {
      display(twins, 'cheering');
      right(cake);
    });
  }
}
