import { wobble } from '../../engine/actions.ts';
import {
  decoy,
  display,
  goTo,
  inArea,
  level,
  loose,
  Node,
  once,
  press,
  right,
  settle,
  takenOff,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** Here, at the foot of the bed, the quilt hides nobody. */
const FOOT = -385;

/** His sister comes home, and what makes his quilt so lumpy is a whole band. */
export class LevelPell12_118 extends level({
  note: Node,
  bed: Node,
  band: Node,
  boyface_1: Node,
  girlface_1: Node,
  door_2: Node,
  girl: Node,
  switch: Node,
  quilt: Node,
}) {
  openTouch() {
    const { note, bed, boyface_1, girlface_1, door_2, girl, quilt } = this;
    const face = (mood: 1 | 2) => {
      display(boyface_1, `boyface_${mood}`);
      display(girlface_1, `girlface_${mood}`);
    };
    decoy(bed, this.switch);
    settle(quilt);

    const uncover = () => {
      if (!takenOff(quilt)) return;
      note.active = true;
      goTo(quilt, { x: quilt.x, y: FOOT }, 0.5);
      face(1);
      right(note, 1.5);
    };
    const enter = () => {
      unlisten(quilt);
      loose(quilt, { within: inArea, moved: uncover });
      girl.active = true;
      display(door_2, 'door_1');
      face(2);
    };
    tap(door_2, once(enter), { still: false });

    // Whoever pulls at the quilt too early sees that somebody still waits at the door.
    const rattle = () => {
      for (const each of [door_2, girlface_1]) each.run(wobble(0.6, 3, 2));
    };
    press(quilt, event => (event.touch.isTap ? wrong(event) : rattle()));
  }
}
