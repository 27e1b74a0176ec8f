import { call, moveTo, sequence } from '../../engine/actions.ts';
import { decoy, dragDecoy, level, liesLeft, Node, tilt } from '../../level/words/pell.ts';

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
    decoy(boy, girl);
    const meet = () => {
      boy.active = girl.active = false;
      couple.active = true;
      this.showRightSprite(couple.position);
    };
    tilt(liesLeft, () => {
      boy.run(sequence(moveTo(1, girl.x + 60, boy.y), call(meet)));
      this.win(2.5);
    });
  }
}
