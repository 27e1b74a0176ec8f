import { Label } from '../../engine/label.ts';
import { display, drag, goHome, goTo, level, Node, onto, right, wrong } from '../../level/words.ts';

const SUM = 382;

/** Five digits, each used once, for a sum that is written below. */
export class LevelPell8_46 extends level({ boxs: Node, answers: Node, role: Node }) {
  openTouch() {
    const boxes = this.boxs.children;
    const cards = this.answers.children;
    /** Which card lies in which box. */
    const lying = new Map<Node, Node>();
    const boxOf = (card: Node) => boxes.find(box => lying.get(box) === card);
    const digit = (index: number) => Number(lying.get(boxes[index])?.getBelow(Label)?.text);
    const put = (card: Node, box?: Node) => {
      if (!box) return goHome(card, 0);
      lying.set(box, card);
      goTo(card, box, 0);
    };
    const takeOut = (card: Node) => {
      const box = boxOf(card);
      if (box) lying.delete(box);
      return box;
    };

    drag(
      cards,
      onto(...boxes),
      (event, box) => {
        const card = event.current;
        const former = takeOut(card);
        const other = lying.get(box);
        if (other) put(other, former);
        put(card, box);
        if (lying.size < boxes.length) return;
        if (100 * digit(0) + 10 * (digit(1) + digit(3)) + digit(2) + digit(4) === SUM) {
          display(this.role, 'done');
          return right(event, 1.55);
        }
        lying.clear();
        for (const each of cards) goHome(each, 0);
        wrong(event);
      },
      { miss: event => takeOut(event.current) },
    );
  }
}
