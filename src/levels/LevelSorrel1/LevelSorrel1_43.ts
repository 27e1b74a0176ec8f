import { level, Node, right, tap, wrong } from '../../level/words.ts';

/** The two pictures are the same; what differs is what is written below them. */
export class LevelSorrel1_43 extends level({
  drawArray: [Node],
  typeArray: [Node],
  circleArray: [Node],
  textArray: [Node],
}) {
  openTouch() {
    tap([...this.drawArray, ...this.textArray], wrong, { at: 'start' });
    tap(
      this.typeArray,
      event => {
        for (const circle of this.circleArray) circle.active = true;
        right(event);
      },
      { at: 'start' },
    );
  }
}
