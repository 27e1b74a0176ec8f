import { moveTo, wobble } from '../../engine/actions.ts';
import {
  almostTap,
  decoy,
  display,
  drag,
  dragDecoy,
  inTurn,
  level,
  Node,
  onto,
  right,
  solved,
  stayAt,
  tap,
  wrong,
} from '../../level/words.ts';

/** The bathroom is dark because its switch has fallen out of the wall. */
export class LevelPell12_117 extends level({
  wall: Node,
  bed: Node,
  door_2: Node,
  switch_1: Node,
  switch_2: Node,
  girl: Node,
  mask: Node,
}) {
  openTouch() {
    const { wall, bed, door_2, switch_1, switch_2, girl, mask } = this;
    decoy(wall);
    const creak = () => bed.running() || bed.run(wobble(0.8, 5, 2));
    tap(bed, inTurn(wrong, creak));
    dragDecoy(girl);

    const light = () => {
      stayAt(switch_1, switch_2);
      switch_1.rotation = 0;
      mask.active = false;
      solved();
      display(girl, 'girl_glad');
      girl.run(moveTo(1, door_2.x + 45, girl.y + 60));
      this.after(1, () => display(door_2, 'door_1'));
      this.after(1.5, () => {
        girl.active = false;
        display(door_2, 'door_2');
        right(door_2, 1);
      });
    };
    drag(switch_1, onto(switch_2), light, { tap: almostTap(switch_1) });
  }
}
