import { fadeIn, fadeOut, overshoot, scaleTo, sequence, wait } from '../../engine/actions.ts';
import { click, display, level, Node, press, right, rub, tapDecoy, vanish, vibrate, wrong } from '../../level/words.ts';

const STROKES = 13;

/** Three wishes, and nobody there to hear them: first the lamp has to be rubbed. */
export class LevelSorrel5_66 extends level({
  boy: Node,
  bt1: Node,
  bt2: Node,
  bt3: Node,
  smoke: Node,
  god: Node,
  bubble: Node,
  lampNode: Node,
}) {
  openTouch() {
    press(this.boy, wrong);
    tapDecoy(this.bt1, this.bt2, this.bt3);
    this.clickLamp();
  }

  private clickLamp() {
    const { smoke, lampNode } = this;
    // Who only pulls at the lamp sees that there is something in it.
    const puff = (strokes: number) => {
      smoke.stop();
      smoke.opacity = 255;
      smoke.scale = 0.6 + (0.4 * strokes) / STROKES;
    };
    const disperse = () => smoke.run(fadeOut(0.8));
    rub(lampNode, STROKES, () => this.callGenie(), { counted: puff, release: disperse });
  }

  private callGenie() {
    const { god } = this;
    click();
    vibrate();
    for (const wish of [this.bt1, this.bt2, this.bt3]) vanish(wish, 0.2);
    god.active = true;
    display(this.boy, 'glad');
    god.scale = 0;
    god.run(scaleTo(0.5, 1, 1, overshoot));
    this.bubble.run(sequence(wait(0.5), fadeIn(0.3)));
    right(this.lampNode, 2.3);
  }
}
