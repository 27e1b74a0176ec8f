import { ask, level, loose, Node, NumberPad, press, right, wrong, zoom } from '../../level/words.ts';

/** She shows her card only to him. But he wears dark glasses, and two fingers make them as large as a mirror. */
export class LevelSorrel7_24 extends level({
  pad: NumberPad,
  head: Node,
  poker: Node,
  girl: Node,
  table: Node,
  headCheckNode: Node,
}) {
  openTouch() {
    const { head, poker } = this;
    press(this.girl, wrong);
    loose(this.table, { along: 'x' });
    zoom(head, { by: this.headCheckNode, least: 0.6, zoomed: () => (poker.active = head.scale >= 0.9) });
    ask(this.pad, 7, spot => {
      head.scale = 1;
      poker.active = true;
      right(spot);
    });
  }
}
