import {
  decoy,
  display,
  dragDecoy,
  forAWhile,
  level,
  Node,
  press,
  right,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** Good medicine tastes bitter in the mouth, they say. The jars are sweet, sour, hot and salty; only his mouth is bitter. */
export class LevelSorrel7_15 extends level({
  words: [Node],
  complaint: Node,
  odor: Node,
  medicine1: Node,
  medicine2: Node,
  medicine3: Node,
  medicine4: Node,
  boy: Node,
  face: Node,
  girl: Node,
  girlHand: Node,
  mouthCheckNode: Node,
  handCheckNode: Node,
}) {
  openTouch() {
    const { boy, face } = this;
    dragDecoy(this.medicine1, this.medicine2, this.medicine3, this.medicine4);
    decoy(boy, this.girl);
    press(this.words, wrong);
    tap(this.mouthCheckNode, event => {
      this.complaint.active = false;
      display(boy, 'boy2');
      display(face, 'face1');
      face.moveTo(88, 156);
      face.active = true;
      right(event, 1.8);
    });
    swipe(this.handCheckNode, 'up', () => this.liftOnion());
  }

  /** That makes him weep, but not well. */
  private liftOnion() {
    const { boy, face, odor, girlHand } = this;
    forAWhile(0.7, [boy, face, odor, girlHand], () => {
      display(boy, 'boy3');
      display(face, 'face2');
      face.moveTo(31, 95);
      face.active = odor.active = true;
      girlHand.rotation = 115;
    });
  }
}
