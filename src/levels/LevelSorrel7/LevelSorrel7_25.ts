import { decoy, display, dragDecoy, inTurn, level, Node, right, swipe, tap, wrong } from '../../level/words.ts';

/** The power is out. What shines without it lies in the chest. */
export class LevelSorrel7_25 extends level({
  chest: Node,
  switchSpr: Node,
  girl: Node,
  lamp: Node,
  phone: Node,
  wallet: Node,
  blackLayer: Node,
}) {
  openTouch() {
    const { chest, switchSpr, girl } = this;
    dragDecoy(this.wallet, this.phone);
    let isOn = false;
    const flip = () => display(switchSpr, (isOn = !isOn) ? 'switch2' : 'switch1');
    tap(switchSpr, inTurn(flip, wrong));
    decoy(this.lamp);
    swipe(chest, 'up', () => {
      this.blackLayer.active = false;
      display(chest, 'chest2');
      display(girl, 'glad');
      right(chest);
    });
    // Who is in the dark may as well sing.
    swipe(girl, 'left', () => display(girl, 'girl2'), { fingers: 2 });
  }
}
