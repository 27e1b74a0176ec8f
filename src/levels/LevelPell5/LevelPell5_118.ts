import { display, level, Node, press, right, shake, wipe, wrong } from '../../level/words.ts';

/** Nobody can wake it as long as it snores; but one sees its snoring, and what one sees can be rubbed out. */
export class LevelPell5_118 extends level({ panda: Node, collider: Node }) {
  openTouch() {
    const { panda, collider } = this;
    press(panda, wrong);
    shake(() => wrong(panda));
    const wake = () => {
      display(panda, 'panda_2');
      right(collider, 2);
    };
    wipe(collider, wake, { step: 5 });
  }
}
