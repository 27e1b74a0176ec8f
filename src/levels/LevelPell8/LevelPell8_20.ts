import { type Act, display, goHome, level, Node, nothing, overlap, right, wield } from '../../level/words.ts';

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
    const strike: Act = event => {
      if (!overlap(this.box, head)) return;
      goHome(this.box);
      this.fire.active = true;
      display(this.cave, 'cave_lit');
      right(event, 2);
    };
    wield([this.match, this.feather_duster, this.shuttlecock, this.stone], strike);
    // The box can come to the match, too.
    wield(this.box, strike, { tap: nothing, miss: nothing });
  }
}
