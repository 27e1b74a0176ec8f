import { scaleTo } from '../../engine/actions.ts';
import { decoy, display, drag, goTo, hold, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** A camera is blind while somebody keeps a finger on its lens, or hangs the sign before it. */
export class LevelPell6_8 extends level({ camera: Node, exhibits: Node, rightBox: Node, sign: Node }) {
  openTouch() {
    const { camera, exhibits, rightBox, sign } = this;
    decoy(camera);
    press(exhibits, wrong);
    const blind = () => {
      display(camera, 'blind');
      display(exhibits, 'relieved');
      right(rightBox);
    };
    drag(sign, onto(rightBox), () => {
      goTo(sign, rightBox);
      sign.run(scaleTo(0.2, 1.7));
      blind();
    });
    hold(rightBox, 1.5, blind, { mayStray: true });
  }
}
