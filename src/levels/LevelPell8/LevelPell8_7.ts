import { jumpBy } from '../../engine/actions.ts';
import { decoy, display, drag, goHome, inJest, level, Node, onto, right, shake, wrong } from '../../level/words.ts';

/** The sign promises a slippery floor. He hops over whatever is put there; that the floor itself shakes he doesn't see. */
export class LevelPell8_7 extends level({
  sign: Node,
  shade: Node,
  stand: Node,
  poo: Node,
  banana: Node,
  water: Node,
}) {
  openTouch() {
    const { stand } = this;
    const [feet] = stand.children;
    drag([this.poo, this.water, this.banana], inJest(onto(stand, feet)), event => {
      if (!stand.running()) stand.run(jumpBy(0.45, 0, 0, 110));
      goHome(event.current, 0.45);
      wrong(event);
    });
    decoy(this.sign, stand);
    shake(() => {
      this.shade.active = false;
      display(stand, 'falldown');
      right(stand, 2);
    });
  }
}
