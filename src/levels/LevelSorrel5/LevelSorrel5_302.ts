import {
  decoy,
  display,
  drag,
  hold,
  inTurn,
  lastOf,
  level,
  Node,
  onto,
  right,
  vanish,
  vanishInto,
} from '../../level/words.ts';

/** Three things to wash are easily seen. The fourth one has sleeves and pretends to be a rug. */
export class LevelSorrel5_302 extends level({
  girl: Node,
  barrel: Node,
  barrelCheckNode: Node,
  water: Node,
  clothes: [Node],
}) {
  openTouch() {
    const { girl, barrel, barrelCheckNode, water } = this;
    decoy(girl, barrel);
    hold(water, 1.5, () => vanish(water, 0.2));
    const done = lastOf(4, () => {
      display(girl, 'glad');
      right(barrel);
    });
    drag(
      this.clothes,
      onto(barrel),
      inTurn(({ current }) => vanishInto(current, barrelCheckNode), done),
    );
  }
}
