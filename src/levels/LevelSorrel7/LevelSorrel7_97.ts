import { moveBy, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  level,
  Node,
  overlap,
  press,
  right,
  shake,
  wrong,
} from '../../level/words.ts';

/** An empty bottle is a flute, a full one is not. So somebody has to be thirsty first. */
export class LevelSorrel7_97 extends level({
  bottle: Node,
  water: Node,
  boy: Node,
  dj: Node,
  girl: Node,
  head: Node,
  mind: Node,
  soil: Node,
  urine: Node,
}) {
  openTouch() {
    const { bottle, water, boy, girl, head, urine } = this;
    dragDecoy(this.dj, this.mind);
    press([girl, head, boy], wrong);
    shake(() => {
      display(urine, 'dizzy');
      urine.active = true;
    });
    const drink = () => {
      bottle.state.isNotMove = true;
      goTo(bottle, { x: girl.x + 58, y: girl.y + 10 }, 0);
      bottle.rotation = -120;
      this.after(0.3, () => {
        water.active = false;
        bottle.state.isNotMove = false;
        bottle.rotation = 0;
        display(girl, 'refreshed');
        goHome(bottle, 0.12);
      });
    };
    const blow = () => {
      bottle.active = false;
      display(boy, 'blowing');
      display(urine, 'tune');
      urine.active = true;
      boy.run(sequence(wait(0.8), moveBy(0.3, 0, -112)));
      this.after(1.1, () => display(boy, 'asleep'));
      right(boy, 2);
    };
    const isFull = () => water.active;
    drag(
      bottle,
      () => overlap(bottle, isFull() ? girl : boy),
      () => (isFull() ? drink() : blow()),
    );
  }
}
