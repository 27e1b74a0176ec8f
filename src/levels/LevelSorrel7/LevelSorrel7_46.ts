import { display, drag, level, Node, onto, press, right, stayAt, wrong } from '../../level/words.ts';

/** She takes the wolf for a dog: of the two, he is the one who wears glasses. */
export class LevelSorrel7_46 extends level({ glasses: Node, wolf: Node, girl: Node, eyeCheckNode: Node }) {
  openTouch() {
    const { glasses, wolf, girl, eyeCheckNode } = this;
    press([wolf, girl], wrong);
    // Whoever hands them to her has helped her, too: she puts them on.
    drag(glasses, onto(girl), () => {
      stayAt(glasses, eyeCheckNode, 0);
      display(girl, 'seeing');
      display(wolf, 'seen');
      right(glasses);
    });
  }
}
