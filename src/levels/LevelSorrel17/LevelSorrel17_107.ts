import { turnTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  isTurned,
  lastOf,
  level,
  Node,
  nothing,
  onto,
  right,
  standsOnHead,
  stayAt,
  tilt,
  turn,
  turnAlong,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** The fruits only fit in so that the face frowns, with its eyes below: seen from the other side it smiles. */
export class LevelSorrel17_107 extends level({ face: Node, eye: Node, mouth: Node, eyeNode: Node, mouthNode: Node }) {
  openTouch() {
    const { face, eye, mouth } = this;
    let isMade = false;
    const smile = () => {
      display(face, 'smiling');
      right(face);
    };
    // Whoever turns the plate, before or after, means the same as who turns the phone.
    const judge = () => {
      if (!isMade || !isTurned(face, [120, 240])) return;
      smile();
      face.run(turnTo(0.2, 180 * Math.round(face.rotation / 180)));
    };
    turn(face, nothing, { release: event => (event.touch.isTap ? wrong(event) : judge()) });
    const made = lastOf(2, () => {
      isMade = true;
      tilt(standsOnHead, () => {
        smile();
        turnAlong(face, 180 - face.rotation);
      });
      judge();
    });
    const fit = (fruit: Node, dent: Node) =>
      drag(fruit, onto(dent), event => {
        unlisten(fruit);
        face.adopt(fruit);
        stayAt(fruit, dent);
        fruit.run(turnTo(0.2, 0));
        made(event);
      });
    fit(eye, this.eyeNode);
    fit(mouth, this.mouthNode);
  }
}
