import {
  between,
  decoy,
  display,
  drag,
  dragDecoy,
  level,
  loose,
  Node,
  onto,
  right,
  stayAt,
  vanish,
} from '../../level/words.ts';

/** It is day, and the ghost wants to sleep. The clock on the wall is as round as the window. */
export class LevelSorrel5_174 extends level({
  windowSpr: Node,
  clock: Node,
  bed: Node,
  ghost: Node,
  quilt: Node,
  milk: Node,
  remote: Node,
  sunshine: Node,
}) {
  openTouch() {
    const { windowSpr, clock, quilt } = this;
    decoy(windowSpr, this.bed);
    dragDecoy(this.milk, this.remote);
    loose(quilt, { fingers: 2, along: 'y', within: between({ yMin: quilt.y - 170, yMax: quilt.y }) });
    drag(clock, onto(windowSpr), () => {
      stayAt(clock, windowSpr, 0.1);
      vanish(this.sunshine);
      display(this.ghost, 'asleep');
      right(windowSpr);
    });
  }
}
