import { call, jumpTo, moveTo, sequence } from '../../engine/actions.ts';
import {
  decoy,
  display,
  dragDecoy,
  level,
  Node,
  press,
  right,
  standsOnHead,
  standsUpright,
  tilt,
  wrong,
} from '../../level/words.ts';

/** No tool reaches down the well; but whatever is in it falls out when all is turned over. */
export class LevelSorrel17_11 extends level({
  basketball: Node,
  boy: Node,
  fishingrod: Node,
  net: Node,
  rope: Node,
  well1: Node,
}) {
  openTouch() {
    const { basketball, boy } = this;
    const bottom = basketball.y;
    const winY = bottom + 106;
    decoy(this.well1);
    press(basketball, wrong);
    dragDecoy(this.fishingrod, this.net, this.rope);
    tilt(
      reading => {
        if (standsOnHead(reading)) basketball.y += 10;
        else if (standsUpright(reading)) basketball.y = Math.max(bottom, basketball.y - 10);
        return basketball.y >= winY;
      },
      () => {
        right(basketball);
        const caught = call(() => display(basketball, 'held'));
        basketball.run(sequence(moveTo(0.5, basketball.x, 170), jumpTo(0.4, boy.x, boy.y + 135, 20), caught));
        display(boy, 'happy');
      },
    );
  }
}
