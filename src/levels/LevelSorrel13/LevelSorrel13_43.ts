import { turnBy } from '../../engine/actions.ts';
import {
  animate,
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  right,
  tap,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** No noise wakes him but his own: he snores into the microphone. */
export class LevelSorrel13_43 extends level({
  bed: Node,
  clock: Node,
  firecrackers: Node,
  microphone: Node,
  effects: Node,
  boy: Node,
  quilt: Node,
  sleep: Node,
}) {
  openTouch() {
    const { microphone, sleep } = this;
    const listens = () => {
      // It lies on his quilt, with its head at his mouth.
      goTo(microphone, { x: -44, y: -36 });
      microphone.run(turnBy(0.2, 42));
      this.effects.active = true;
      this.after(1, () => {
        display(this.boy, 'boy1');
        sleep.active = false;
      });
      right(this.bed, 2.5);
    };
    animate(sleep, ['sleep1', 'sleep2', 'sleep3'], 0.6, { wrapMode: 'loop' });
    // Nor does it help to shake him, or to pull at his quilt.
    tap([this.boy, this.quilt], wrong, { at: 'release' });
    dragDecoy(this.clock, this.firecrackers);
    drag(microphone, onto(this.boy, sleep), listens, { miss: wrongTap });
  }
}
