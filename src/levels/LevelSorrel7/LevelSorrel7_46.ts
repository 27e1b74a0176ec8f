import {
  answerCalls,
  display,
  drag,
  level,
  Node,
  overlap,
  press,
  right,
  scaled,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** She takes the wolf for a dog: of the two, he is the one who wears glasses. */
export class LevelSorrel7_46 extends level({ glasses: Node, wolf: Node, girl: Node, eyeCheckNode: Node }) {
  openTouch() {
    const { glasses, wolf, girl, eyeCheckNode } = this;
    press([wolf, girl], wrong);
    answerCalls(glasses, girl);
    const isOnEyes = () => overlap(scaled(glasses.worldBox, 0.4, 0.2), eyeCheckNode);
    drag(glasses, isOnEyes, () => {
      stayAt(glasses, eyeCheckNode, 0);
      display(girl, 'seeing');
      display(wolf, 'seen');
      right(glasses);
    });
  }
}
