import { blink, call, hide, sequence, wait } from '../../engine/actions.ts';
import { closerTo, decoy, display, drag, goHome, level, Node, onto, right, wrongTap } from '../../level/words.ts';

/** The prince has not gone far: a kiss turns the frog back into him. */
export class LevelSorrel17_26 extends level({
  flower: Node,
  frog: Node,
  horse: Node,
  lip: Node,
  princess: Node,
  ring: Node,
  starArr: [Node],
}) {
  openTouch() {
    const { frog, horse, lip, princess, starArr } = this;
    const sparkle = (done: () => void) => {
      for (const star of starArr) {
        star.active = true;
        star.run(sequence(blink(0.8, 10), hide()));
      }
      frog.run(sequence(wait(0.8), call(done)));
    };
    decoy(this.flower, horse, this.ring);
    // She may as well bring it herself, or he comes for it.
    drag(
      [lip, princess, frog],
      thing => (thing === frog ? onto(princess) : closerTo(frog, horse))(thing),
      () => {
        lip.active = false;
        goHome(princess);
        goHome(frog);
        right(frog);
        sparkle(() => {
          display(frog, 'prince');
          display(princess, 'glad');
        });
      },
      { miss: wrongTap },
    );
  }
}
