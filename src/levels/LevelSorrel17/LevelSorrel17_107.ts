import {
  display,
  drag,
  lastOf,
  level,
  Node,
  onto,
  right,
  standsOnHead,
  stayAt,
  tap,
  tilt,
  turnAlong,
  wrong,
} from '../../level/words.ts';

/** The fruits only fit in so that the face frowns, with its eyes below: seen from the other side it smiles. */
export class LevelSorrel17_107 extends level({ face: Node, eye: Node, mouth: Node, eyeNode: Node, mouthNode: Node }) {
  openTouch() {
    const { face, eye, mouth } = this;
    // Whoever tries to turn the plate gets an answer, too.
    tap(face, wrong, { at: 'release' });
    const made = lastOf(2, () =>
      tilt(standsOnHead, () => {
        display(face, 'smiling');
        right(face);
        turnAlong(face, 180);
      }),
    );
    const fit = (fruit: Node, dent: Node) =>
      drag(fruit, onto(dent), event => {
        face.adopt(fruit);
        stayAt(fruit, dent);
        made(event);
      });
    fit(eye, this.eyeNode);
    fit(mouth, this.mouthNode);
  }
}
