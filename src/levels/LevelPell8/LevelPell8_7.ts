import { decoy, display, dragDecoy, level, Node, right, shake } from '../../level/words/pell.ts';

/** The sign promises a slippery floor. He sees everything that is put there; that the floor itself shakes he doesn't. */
export class LevelPell8_7 extends level({ sign: Node, stand: Node, poo: Node, banana: Node, water: Node }) {
  openTouch() {
    const { stand } = this;
    dragDecoy(this.poo, this.water, this.banana);
    decoy(this.sign);
    shake(() => {
      display(stand, 'falldown');
      right(stand, 2);
    });
  }
}
