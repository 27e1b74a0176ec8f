import { moveTo, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import { display, drag, goHome, inSight, level, Node, overlap, right, takenOff } from '../../level/words.ts';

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
    let isInFlower = false;
    const isSun = () => takenOff(yolk) && takenOff(sun) && (isInFlower || overlap(yolk, sun));
    const shine = () => {
      // Laid into the flower, the yolk comes along with the petals.
      if (!takenOff(sun)) isInFlower = takenOff(yolk) && overlap(yolk, sun);
      if (!isSun()) return;
      yolk.run(moveTo(0.5, sun.x, sun.y));
      sun.run(repeat(sequence(scaleTo(0.4, 1.15), scaleTo(0.4, 1))));
      goHome(ice, 0);
      display(ice, 'ice_2');
      display(this.room, 'room_sunny');
      ring.active = true;
      right(ring, 2);
    };
    drag([yolk, sun], takenOff, shine, inSight);
    drag([this.stone, ice], isSun, shine);
  }
}
