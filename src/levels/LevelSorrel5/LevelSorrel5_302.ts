import {
  display,
  drag,
  hold,
  inTurn,
  lastOf,
  level,
  Node,
  onto,
  press,
  right,
  vanish,
  vanishInto,
  wrong,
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
    press([girl, barrel], wrong);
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
