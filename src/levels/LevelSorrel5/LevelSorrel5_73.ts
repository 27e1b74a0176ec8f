import { scaleTo } from '../../engine/actions.ts';
import { display, level, Node, nothing, press, right, shake, wield, wrong } from '../../level/words.ts';

/** All tools are balloons; but whoever shakes the phone shakes the hut, and its door falls out. */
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
    press([boy, door], wrong);
    wield([this.axe, this.bat, this.hammer], nothing);
    shake(() => {
      display(door, 'door2');
      // Outwards, until it lies before the hut.
      door.run(scaleTo(0.4, 1.15, -0.4));
      display(girl, 'free');
      display(boy, 'relieved');
      right(doorBG);
    });
  }
}
