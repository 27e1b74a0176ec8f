import {
  display,
  inArea,
  level,
  loose,
  Node,
  overlap,
  right,
  tap,
  unlisten,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** A black hole that swallows everything, and the prompt as well. */
export class LevelSorrel17_56 extends level({
  apple: Node,
  candy: Node,
  carrot: Node,
  checkNode: Node,
  conch1: Node,
  hole: Node,
  nail: Node,
  rabbit: Node,
  title: Node,
}) {
  openTouch() {
    const { hole } = this;
    const things = [this.apple, this.candy, this.carrot, this.conch1, this.nail, this.rabbit];
    const left = new Set([...things, this.title]);
    const swallow = () => {
      for (const thing of left)
        if (overlap(thing, this.checkNode)) {
          left.delete(thing);
          unlisten(thing);
          hole.adopt(thing);
          vanishInto(thing, { x: 0, y: 0 }, 0.3);
        }
      if (left.size) return;
      display(hole, 'full');
      right(hole);
    };
    // Whoever drags them into the hole hears that it is the other way round.
    tap(things, wrong, { at: 'release' });
    loose(hole, { within: inArea, moved: swallow });
  }
}
