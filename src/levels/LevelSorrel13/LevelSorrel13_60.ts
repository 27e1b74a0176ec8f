import { scaleTo, together, turnTo } from '../../engine/actions.ts';
import { display, drag, goTo, inArea, level, Node, nothing, onto, right, stayAt, tapDecoy } from '../../level/words.ts';

/** The eggs are to be in line with the one of the prompt: all of them on the same spot. */
export class LevelSorrel13_60 extends level({ titleEgg: Node, eggArr: [Node], hen: Node }) {
  openTouch() {
    const { titleEgg, eggArr, hen } = this;
    const hatch = () => {
      display(hen, 'proud');
      for (const [index, egg] of eggArr.entries()) {
        display(egg, 'chick');
        egg.run(together(turnTo(0.5, 0), scaleTo(0.5, 1.4)));
        goTo(egg, { x: 130 * (index - 1.5), y: -330 }, 0.5);
      }
    };
    tapDecoy(...eggArr);
    drag(
      eggArr,
      onto(titleEgg),
      ({ current: egg }) => {
        stayAt(egg, titleEgg);
        if (!eggArr.every(each => each.state.isNotMove)) return;
        right(titleEgg, 2);
        this.after(0.4, hatch);
      },
      { within: inArea, back: 'never', tap: nothing, miss: nothing },
    );
  }
}
