import { between, decoy, display, level, listen, Node, nothing, right, wield, wrong } from '../../level/words.ts';

/** This lamp has no switch: it wants to be pulled. */
export class LevelPell6_27 extends level({ room: Node, light: Node, bulb: Node }) {
  openTouch() {
    const { room, light, bulb } = this;
    const height = bulb.y;
    decoy(light);
    const pulled = () => {
      if (bulb.y > height - 50) return;
      display(bulb, 'bulb2');
      display(room, 'night');
      light.active = false;
      right(bulb, 1.5);
    };
    // The cord is thinner than a finger.
    listen(bulb.children[0], { start: nothing, move: nothing, release: nothing }, { shared: true });
    const within = between({ yMax: height });
    wield(bulb, pulled, { along: 'y', within, back: 'never', tap: wrong, miss: nothing });
  }
}
