import { decoy, display, drag, goTo, knock, level, Node, onto, right } from '../../level/words/write.ts';

/** Nobody here needs his umbrella, until a lotus leaf gives way. */
export class LevelSorrel5_229 extends level({ girl1: Node, man: Node, girl2: Node, umbrellaCheckNode: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl1, man, girl2 } = this;
    decoy(girl1);
    knock(girl2, 4, () => display(girl2, 'girl2_2'));
    drag(
      man,
      () => girl2.state.tapIsWin && onto(girl2)(man),
      () => {
        goTo(man, this.umbrellaCheckNode);
        display(man, 'man2');
        display(girl2, 'girl2_3');
        right(girl2);
      },
    );
  }
}
