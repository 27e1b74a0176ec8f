import { scaleTo } from '../../engine/actions.ts';
import { ask, display, level, Node, nothing, right, TypedAnswer, wield, zoom } from '../../level/words.ts';

/** What he should be told is written on his own telescope, only rather small. */
export class LevelSorrel7_17 extends level({ curtain: Node, man: Node, manCheckNode: Node, answer: TypedAnswer }) {
  openTouch() {
    const { man } = this;
    wield(this.curtain, nothing, { along: 'x' });
    zoom(man, { by: this.manCheckNode, least: 0.6, most: 1 });
    ask(this.answer, '非礼勿视', spot => {
      display(man, 'man2');
      // One sees him as large as his words had to be.
      man.run(scaleTo(0.3, 1));
      right(spot);
    });
  }
}
