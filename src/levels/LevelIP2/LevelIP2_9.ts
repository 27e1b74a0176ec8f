import { display, drag, goTo, isHidden, level, Node, press, right, wrong } from '../../level/words.ts';

/** The cake is too large for the cloth. His eyes are not. */
export class LevelIP2_9 extends level({ cake: Node, pig: Node, table: Node, tablecloth: Node, eyeCheckNode: Node }) {
  openTouch() {
    const { cake, pig, table, tablecloth, eyeCheckNode } = this;
    press([cake, pig, table], wrong);
    drag(
      tablecloth,
      () => isHidden(eyeCheckNode, tablecloth),
      () => {
        goTo(tablecloth, eyeCheckNode, 0.1);
        display(tablecloth, 'tablecloth_draped');
        right(eyeCheckNode);
      },
    );
  }
}
