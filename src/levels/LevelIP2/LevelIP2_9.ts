import {
  type Act,
  almost,
  display,
  drag,
  goTo,
  isHidden,
  level,
  Node,
  overlap,
  press,
  right,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** The cake is too large for the cloth. His eyes are not. */
export class LevelIP2_9 extends level({ cake: Node, pig: Node, table: Node, tablecloth: Node, eyeCheckNode: Node }) {
  openTouch() {
    const { cake, pig, table, tablecloth, eyeCheckNode } = this;
    press([cake, pig, table], wrong);
    const cover = () => {
      goTo(tablecloth, eyeCheckNode, 0.1);
      display(tablecloth, 'tablecloth_draped');
      right(eyeCheckNode);
    };
    // On the pig, but below his eyes, it counts without a puzzled face.
    const miss: Act = event => (overlap(tablecloth, pig) ? almost(pig) : wrongTap)(event);
    drag(tablecloth, () => isHidden(eyeCheckNode, tablecloth), cover, { miss });
  }
}
