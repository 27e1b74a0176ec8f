import { distance } from '../../engine/geometry.ts';
import { Sprite } from '../../engine/sprite.ts';
import {
  type Act,
  bearing,
  decoy,
  display,
  level,
  Node,
  overlap,
  press,
  pull,
  right,
  wrong,
} from '../../level/words.ts';

/** So far his neck can stretch. */
const REACH = 150;

/** He can't see her paper from his seat. His head can come nearer, though. */
export class LevelPell8_87 extends level({
  classroom: Node,
  neck: Sprite,
  boy: Node,
  head: Node,
  girl: Node,
  collider: Node,
}) {
  openTouch() {
    const { classroom, neck, head } = this;
    const { node: collar } = neck;
    const stretch: Act = event => {
      neck.fillStart = 1 - distance(collar, head) / REACH;
      collar.rotation = 90 + bearing(collar, head);
      if (!overlap(head, this.collider)) return;
      display(head, 'head_2');
      display(classroom, 'caught');
      right(event, 2);
    };
    decoy(this.boy, this.girl);
    // She keeps her paper.
    press(this.collider, wrong);
    pull(head, { within: place => distance(place, collar) < REACH, moved: stretch });
  }
}
