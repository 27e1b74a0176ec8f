import { display, level, Node, overlap, right, wield } from '../../level/words.ts';

/** A safety match catches fire on its box only, and the box stands in the question. */
export class LevelPell8_20 extends level({
  match: Node,
  fire: Node,
  stone: Node,
  feather_duster: Node,
  shuttlecock: Node,
  box: Node,
  cave: Node,
}) {
  openTouch() {
    const [head] = this.match.children;
    wield([this.match, this.feather_duster, this.shuttlecock, this.stone], event => {
      if (!overlap(this.box, head)) return;
      this.fire.active = true;
      display(this.cave, 'cave_lit');
      right(event, 2);
    });
  }
}
