import {
  type Act,
  display,
  drag,
  dragDecoy,
  goHome,
  inSight,
  isSeen,
  level,
  loose,
  Node,
  overlap,
  right,
  wrong,
} from '../../level/words.ts';

/** No way through the maze helps as long as a cage stands over the door. */
export class LevelPell8_85 extends level({ home: Node, rabbit: Node, cage_1: Node, cage_2: Node, cage_3: Node }) {
  openTouch() {
    const { home, rabbit, cage_1, cage_2, cage_3 } = this;
    const isIn = () => isSeen(home, cage_1) && overlap(home, rabbit);
    const enter = () => {
      rabbit.active = false;
      display(home, 'home_2');
      right(home, 1.55);
    };
    // It may rest on its way, but not before a cage.
    const rest: Act = event => {
      if (![cage_1, cage_2, cage_3].some(cage => overlap(cage, rabbit))) return;
      goHome(rabbit, 0);
      wrong(event);
    };
    drag(rabbit, isIn, enter, { back: 'never', miss: rest });
    drag(home, isIn, enter);
    loose(cage_1, inSight);
    dragDecoy(cage_2, cage_3);
  }
}
