import { call, easeOut, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import {
  decoy,
  dragDecoy,
  inTurn,
  level,
  liesLeft,
  liesRight,
  Node,
  right,
  solved,
  tap,
  tilt,
  wrong,
} from '../../level/words.ts';

/** He is too shy to move up, and no present helps; but on a bench of ice he slides along when the phone is tilted. */
export class LevelPell8_4 extends level({
  boy: Node,
  girl: Node,
  rose: Node,
  milktea: Node,
  gift: Node,
  couple: Node,
}) {
  openTouch() {
    const { boy, girl, couple } = this;
    dragDecoy(this.gift, this.milktea, this.rose);
    const meet = () => {
      boy.active = girl.active = false;
      couple.active = true;
      right(couple, 1.5);
    };
    /** On the ice he slides a bit, and shuffles back to his place. */
    const slip = (x: number) => boy.running() || boy.run(sequence(moveBy(0.3, x, 0, easeOut), moveBy(0.6, -x, 0)));
    decoy(girl);
    const slipToHer = () => slip(-40);
    tap(boy, inTurn(slipToHer, wrong));
    const leansToHer = (reading: Reading) => {
      if (liesRight(reading)) slip(40);
      return liesLeft(reading);
    };
    tilt(leansToHer, () => {
      solved();
      boy.stop();
      boy.run(sequence(moveTo(1, girl.x + 60, boy.y), call(meet)));
    });
  }
}
