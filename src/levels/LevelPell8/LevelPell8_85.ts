import {
  display,
  drag,
  dragDecoy,
  inSight,
  isSeen,
  level,
  Node,
  nothing,
  off,
  overlap,
  right,
} from '../../level/words.ts';

/** No way through the maze helps as long as a cage stands over the door. */
export class LevelPell8_85 extends level({ home: Node, rabbit: Node, cage_1: Node, cage_2: Node, cage_3: Node }) {
  openTouch() {
    const { home, rabbit, cage_1 } = this;
    const isIn = () => isSeen(home, cage_1) && overlap(home, rabbit);
    drag([home, rabbit], isIn, event => {
      rabbit.active = false;
      display(home, 'home_2');
      right(event, 1.55);
    });
    drag(cage_1, off(home), nothing, inSight);
    dragDecoy(this.cage_2, this.cage_3);
  }
}
