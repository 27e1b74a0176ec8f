import { display, drag, goTo, inTurn, level, Node, onto, right, type TouchEvent, wrong } from '../../level/words.ts';

/** None of the three sheets of glass is his portrait: it takes all of them, one behind the other. */
export class LevelPell8_100 extends level({ graphs: Node }) {
  openTouch() {
    const [mane, head, features, lion, frame, painter] = this.graphs.children;
    const sheets = [mane, head, features];
    const hung = new Set<Node>();
    const hang = (event: TouchEvent) => {
      goTo(event.current, frame, 0);
      hung.add(event.current);
      if (hung.size < sheets.length) return;
      display(lion, 'flattered');
      display(painter, 'praised');
      right(event, 1.55);
    };
    const takeDown = (event: TouchEvent) => hung.delete(event.current);
    drag(sheets, onto(frame), hang, { miss: inTurn(takeDown, wrong) });
  }
}
