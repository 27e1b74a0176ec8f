import { closerTo, decoy, display, drag, dragDecoy, level, Node, right, tap, unlisten } from '../../level/words.ts';

/** "The key is in the tips" is meant literally here: a tips card lies in the snow, and the key in it. */
export class LevelSorrel17_100 extends level({ house: Node, keyPath: Node, santa: Node, card: Node }) {
  openTouch() {
    const { house, keyPath, santa, card } = this;
    decoy(house);
    dragDecoy(santa);
    // It opens under the finger, so that whoever drags it finds the key as well.
    const open = () => {
      unlisten(card);
      display(card, 'cardOpen');
      keyPath.active = true;
    };
    tap(card, open, { at: 'start' });
    drag(keyPath, closerTo(house, santa), () => {
      keyPath.active = false;
      display(house, 'house2');
      display(santa, 'welcome');
      right(house);
    });
  }
}
