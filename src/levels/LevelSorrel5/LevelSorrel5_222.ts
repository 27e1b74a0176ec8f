import { between, decoy, display, level, Node, right, wield } from '../../level/words.ts';

/** Both are shy, and move up no further than almost to the middle: they have to do it at the same time. */
export class LevelSorrel5_222 extends level({ man: Node, girl: Node, table: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { man, girl } = this;
    // Only when both have come as far as they dare.
    const inReach = () => girl.x - man.x < 200;
    const meet = () => {
      if (!inReach()) return;
      display(man, 'man2');
      display(girl, 'girl2');
      right(this.node);
    };
    decoy(this.table);
    wield(man, meet, { along: 'x', within: between({ xMax: -62 }) });
    wield(girl, meet, { along: 'x', within: between({ xMin: 62 }) });
  }
}
