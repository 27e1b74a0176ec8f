import { moveTo, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  goHome,
  goTo,
  inSight,
  level,
  Node,
  overlap,
  right,
  takenOff,
} from '../../level/words.ts';

/** The ring is frozen in, and no sun shines. So somebody has to make one: of an egg yolk and the petals of a sunflower. */
export class LevelPell8_110 extends level({
  room: Node,
  yolk: Node,
  sun: Node,
  stone: Node,
  ice: Node,
  ring: Node,
}) {
  openTouch() {
    const { yolk, sun, ice, ring } = this;
    const isSun = () => takenOff(yolk) && takenOff(sun) && overlap(yolk, sun);
    // Put together on the plate or in the flower, they come away together.
    let areJoined = false;
    const pullAlong: Act = ({ current }) => areJoined && goTo(current === sun ? yolk : sun, current, 0);
    const shine = () => {
      areJoined = overlap(yolk, sun);
      if (!isSun()) return;
      yolk.run(moveTo(0.5, sun.x, sun.y));
      sun.run(repeat(sequence(scaleTo(0.4, 1.15), scaleTo(0.4, 1))));
      goHome(ice, 0);
      display(ice, 'ice_2');
      display(this.room, 'room_sunny');
      ring.active = true;
      right(ring, 2);
    };
    drag([yolk, sun], takenOff, shine, { ...inSight, moved: pullAlong });
    drag([this.stone, ice], isSun, shine);
  }
}
