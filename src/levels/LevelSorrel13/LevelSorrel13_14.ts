import { fadeOut } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { ask, between, display, drag, goTo, level, Node, nothing, right, TypedAnswer } from '../../level/words.ts';

/** The dog has half of the question in its mouth. */
export class LevelSorrel13_14 extends level({ dog: Node, icon2: Node, iconArr: [Node], answer: TypedAnswer }) {
  openTouch() {
    const { icon2 } = this;
    const home = icon2.position;
    const pulledOut = { x: home.x, y: home.y - 100 };
    drag(
      icon2,
      () => distance(icon2, home) > 50,
      () => goTo(icon2, pulledOut),
      {
        along: 'y',
        within: between({ yMin: pulledOut.y - 30, yMax: home.y }),
        tap: nothing,
        miss: nothing,
      },
    );
    ask(this.answer, 3, spot => {
      for (const icon of this.iconArr) icon.run(fadeOut(0.3));
      goTo(icon2, pulledOut);
      display(this.dog, 'glad');
      right(spot);
    });
  }
}
