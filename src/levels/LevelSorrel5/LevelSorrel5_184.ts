import {
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  nothing,
  once,
  onto,
  press,
  right,
  stayAt,
  swipe,
  wrong,
} from '../../level/words.ts';

/** The bulb is missing, and nothing is shaped like a bulb as much as a pear. */
export class LevelSorrel5_184 extends level({
  kitchen: Node,
  light: Node,
  bt: Node,
  doorBG: Node,
  door1: Node,
  door2: Node,
  sydney: Node,
}) {
  openTouch() {
    const { kitchen, light, doorBG, door1, door2, sydney } = this;
    // The cupboard jams: one finger alone can't open it.
    press([light, doorBG], wrong);
    dragDecoy(this.bt);
    // In there is only the empty box of the last bulb.
    const slideOpen = once(() => goTo(door1, door2, 0.8));
    swipe(doorBG, 'right', slideOpen, { fingers: 2, distance: 80, tap: nothing });
    drag(sydney, onto(light), () => {
      stayAt(sydney, { x: light.x, y: light.y - 74 }, 0.1);
      display(sydney, 'shining');
      display(kitchen, 'bright');
      right(light);
    });
  }
}
