import { display, level, listen, Node, press, pull, right, type TouchEvent, wrong } from '../../level/words.ts';

/** Between these heights her legs can be stretched; TALL is enough. */
const SHORTEST = 328;
const LONGEST = 410;
const TALL = 400;

/** It is only a photo: her legs get longer when one pulls them down. */
export class LevelSorrel4_6 extends level({ girl: Node, skirt: Node, measure: Node, buttons: [Node] }) {
  openTouch() {
    const { skirt, measure } = this;
    pull(skirt);
    press([skirt, measure, ...this.buttons], wrong);
    listen(this.girl, { move: this.stretch });
  }

  private stretch = ({ touch, touches }: TouchEvent) => {
    const { girl } = this;
    // Two fingers may draw her apart: then the lower one counts.
    if (touches.some(other => other.isAtWork && other.location.y < touch.location.y)) return;
    girl.height = Math.min(LONGEST, Math.max(SHORTEST, girl.height - touch.delta.y));
    if (girl.height < TALL) return;
    display(girl, 'tall');
    right({ x: 0, y: 98 });
  };
}
