import {
  display,
  drag,
  dragDecoy,
  level,
  Node,
  nothing,
  press,
  right,
  stir,
  swipe,
  takenOff,
  vanish,
  wipe,
  wrong,
} from '../../level/words.ts';

/** What is impossible here is one little word in the question. */
export class LevelSorrel5_357 extends level({
  title2: Node,
  titleCheckNode: Node,
  sofa: Node,
  girl: Node,
  hair: Node,
  flower: Node,
}) {
  openTouch() {
    const { title2, girl, hair } = this;
    press(this.sofa, wrong);
    dragDecoy(this.flower);
    drag(hair, takenOff, event => wrong(event));
    const smile = () => {
      display(girl, 'glad');
      right(title2);
    };
    wipe(title2, smile, { by: this.titleCheckNode, step: 3, tap: () => stir(title2) });
    // Who drags the word out of the question is rid of it, too.
    const flyOff = () => {
      vanish(title2);
      smile();
    };
    swipe(this.titleCheckNode, ['up', 'left', 'right', 'down'], flyOff, { at: 'move', distance: 80, tap: nothing });
  }
}
