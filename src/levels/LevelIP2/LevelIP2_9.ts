import { display, drag, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** The cake is too large for the cloth. His eyes are not. */
export class LevelIP2_9 extends level({ cake: Node, pig: Node, table: Node, tablecloth: Node, eyeCheckNode: Node }) {
  openTouch() {
    const { cake, pig, table, tablecloth, eyeCheckNode } = this;
    press([cake, pig, table], wrong);
    drag(
      tablecloth,
      // Thrown over the pig it hides the eyes as well; but most of it has to be there, not over the cake.
      cloth => onto(cake, pig)(cloth) === pig,
      () => {
        goTo(tablecloth, eyeCheckNode, 0.1);
        display(pig, 'pig_glad');
        right(eyeCheckNode);
      },
    );
  }
}
