import { scaleTo, wobble } from '../../engine/actions.ts';
import { display, level, Node, nothing, press, right, rub, shake, wield, wrong } from '../../level/words.ts';

/** All tools are balloons; but the door is loose, and falls out when phone or door are shaken. */
export class LevelSorrel5_73 extends level({
  doorBG: Node,
  girl: Node,
  door: Node,
  boy: Node,
  axe: Node,
  bat: Node,
  hammer: Node,
}) {
  openTouch() {
    const { doorBG, girl, door, boy } = this;
    press(boy, wrong);
    wield([this.axe, this.bat, this.hammer], nothing);
    const fall = () => {
      display(door, 'door2');
      // Outwards, until it lies before the hut.
      door.run(scaleTo(0.4, 1.15, -0.4));
      display(girl, 'free');
      display(boy, 'relieved');
      right(doorBG);
    };
    shake(fall);
    // Who rattles at it with a finger shakes it as well.
    rub(door, 6, fall, { pulled: wrong, counted: () => door.run(wobble(0.2, 4)) });
    this.every(2, () => this.gameOver || door.run(wobble(0.3, 3, 2)));
  }
}
