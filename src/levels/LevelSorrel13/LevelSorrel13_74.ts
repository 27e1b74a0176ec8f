import {
  display,
  eachFrame,
  goTo,
  inArea,
  level,
  loose,
  Node,
  overlap,
  pull,
  right,
  solved,
  vanishInto,
} from '../../level/words.ts';

/** The black hole swallows everything it meets, and everything includes the words above. */
export class LevelSorrel13_74 extends level({
  title: Node,
  barrel: Node,
  bomb: Node,
  car: Node,
  flowers: Node,
  tortoise: Node,
  blackhole: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { blackhole, title } = this;
    const things = [this.barrel, this.bomb, this.car, this.flowers, this.tortoise];
    const left = new Set([...things, title]);
    loose([blackhole, ...things], { within: inArea });
    pull(title, { within: inArea });
    const swallow = (thing: Node) => {
      left.delete(thing);
      blackhole.adopt(thing);
      vanishInto(thing, { x: 0, y: 0 }, 0.4);
      if (left.size) return;
      solved();
      this.after(0.4, () => this.isFull());
    };
    eachFrame(() => {
      for (const thing of left) if (overlap(thing, this.checkNode)) swallow(thing);
    });
  }

  private isFull() {
    const { blackhole } = this;
    display(blackhole, 'full');
    right(blackhole);
    goTo(blackhole, { x: 0, y: 0 }, 0.5);
  }
}
