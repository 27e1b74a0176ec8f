import { jumpBy } from '../../engine/actions.ts';
import { holds } from '../../engine/geometry.ts';
import { display, drag, goHome, level, Node, nothing, right, wrong } from '../../level/words.ts';

const kinds = ['apple', 'banana', 'radish', 'watermelon'];

/** What lies in the crate row by row, as numbers of the kinds, and how it has to be in the end. */
const START = '0301204000121234';
const FULL = '4321214334121234';

/** Four kinds in four rows: none may stand twice in a row or a column. What lies in the crate stays there. */
export class LevelPell8_47 extends level({ boxs: Node, answers: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const cells = this.boxs.children;
    const heaps = this.answers.children;
    const lying = [...START];
    const show = (place: number) => {
      const [fruit] = cells[place].children;
      fruit.active = lying[place] !== '0';
      if (fruit.active) display(fruit, kinds[Number(lying[place]) - 1]);
    };
    for (const place of cells.keys()) show(place);

    drag(
      heaps,
      // Beside the crate one may still think again.
      heap => cells.find(cell => holds(cell.worldBox, heap.worldPoint())),
      (event, cell) => {
        const place = cells.indexOf(cell);
        goHome(event.current, 0);
        if (lying[place] !== '0') return;
        lying[place] = `${heaps.indexOf(event.current) + 1}`;
        show(place);
        if (lying.includes('0')) return;
        if (lying.join('') !== FULL) return wrong(event);
        for (const { children } of cells) children[0].run(jumpBy(0.5, 0, 0, 24, 2));
        right(event, 1.55);
      },
      {
        // However it was taken hold of, it goes where the finger points.
        start({ current, touch }) {
          const { x, y } = current.parent!.localPoint(touch.location);
          current.moveTo(x, y);
        },
        miss: nothing,
      },
    );
  }
}
