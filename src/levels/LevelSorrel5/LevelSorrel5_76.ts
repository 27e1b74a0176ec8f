import { display, drag, goHome, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** Two pictures of one day: what is too much in the evening is missing in the morning. */
export class LevelSorrel5_76 extends level({ hungry: Node, full: Node, plate: Node, buns: [Node] }) {
  openTouch() {
    const { hungry, full, plate } = this;
    press(full, wrong);
    const [, , top] = this.buns;
    const share = (bun: Node) => {
      // He may have come for it, or hold up his plate.
      for (const thing of [hungry, plate]) goHome(thing, 0);
      // The topmost sinks into the gap.
      if (bun !== top) goTo(top, bun.state.startPos!);
      goTo(bun, { x: plate.x, y: plate.y + 22 });
      display(hungry, 'eating');
      display(full, 'content');
      right(plate);
    };
    for (const bun of this.buns) drag(bun, onto(hungry, plate), () => share(bun));
    // He may as well come for one himself, or with his plate.
    drag([hungry, plate], onto(...this.buns), (_, bun) => share(bun));
  }
}
