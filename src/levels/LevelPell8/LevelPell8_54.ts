import { display, dragDecoy, fill, inTurn, level, Node, right } from '../../level/words.ts';

/** The clock says 9:70. Two matches of the hour are missing in the minutes. */
export class LevelPell8_54 extends level({ matchs: Node, collider_1: Node, collider_2: Node, pupils: Node }) {
  openTouch() {
    const matches = this.matchs.children;
    const spare = [matches[0], matches[4]];
    const ring = () => display(this.pupils, 'free');
    dragDecoy(...matches.filter(match => !spare.includes(match)));
    fill(
      spare,
      [this.collider_1, this.collider_2],
      inTurn(ring, event => right(event, 1.55)),
      { home: 'place' },
    );
  }
}
