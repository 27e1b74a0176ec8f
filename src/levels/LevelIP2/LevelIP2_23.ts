import { scaleTo, wobble } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  level,
  Node,
  onto,
  press,
  right,
  rub,
  shake,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** Something sleeps in the snow globe, and nobody is ready for it. */
export class LevelIP2_23 extends level({
  bg: Node,
  girl: Node,
  water: Node,
  octopus: Node,
  siren: Node,
  poison: Node,
  urine: Node,
}) {
  openTouch() {
    const { girl, water, octopus, siren, poison, urine } = this;
    press([girl, siren], wrong);
    dragDecoy(poison, urine);
    const stir = () => {
      if (!octopus.active) display(water, 'stirred');
      water.run(wobble(0.3, 5));
    };
    const wake = () => {
      if (octopus.active) return;
      display(water, 'water2');
      octopus.active = true;
      octopus.run(scaleTo(0.3, 1));
      drag(octopus, onto(girl), () => {
        vanishInto(octopus, girl);
        display(girl, 'girl2');
        right(girl);
      });
    };
    shake(wake);
    // Who shakes the globe itself means the same.
    rub(water, 4, wake, { tap: stir, counted: stir });
  }
}
