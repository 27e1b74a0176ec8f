import { moveBy, repeat, sequence } from '../../engine/actions.ts';
import { display, level, Node, press, right, tap, tapDecoy, wrong } from '../../level/words.ts';

/** Sweet potatoes drive a man as a rocket is driven, once somebody presses the right spot. */
export class LevelSorrel17_117 extends level({
  fart: Node,
  shark: Node,
  umbrella: Node,
  water: Node,
  man: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { fart, shark, umbrella, water, man, checkNode } = this;
    fart.active = false;
    man.run(repeat(sequence(moveBy(1.1, 0, -16), moveBy(1.1, 0, 16))));
    tapDecoy(shark, water);
    press([man, umbrella], wrong);
    tap(checkNode, event => {
      right(event, 1.8);
      fart.active = true;
      display(man, 'flying');
      display(shark, 'hungry');
      man.stop();
      man.run(moveBy(0.9, 0, 70));
    });
  }
}
