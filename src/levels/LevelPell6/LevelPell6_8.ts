import { decoy, display, hold, level, Node, press, right, wrong } from '../../level/words.ts';

/** A camera is blind while somebody keeps a finger on its lens. */
export class LevelPell6_8 extends level({ camera: Node, exhibits: Node, rightBox: Node }) {
  openTouch() {
    const { camera, exhibits, rightBox } = this;
    decoy(camera);
    // The sign doesn't come off to cover the lens.
    press(exhibits, wrong);
    const blind = () => {
      display(camera, 'blind');
      display(exhibits, 'relieved');
      right(rightBox);
    };
    hold(rightBox, 1.5, blind, { mayStray: true });
  }
}
