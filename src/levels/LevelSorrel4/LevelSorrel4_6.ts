import {
  display,
  level,
  listen,
  Node,
  press,
  pull,
  right,
  stir,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** Between these heights her legs can be stretched; TALL is enough. */
const SHORTEST = 328;
const LONGEST = 410;
const TALL = 400;

/** It is only a photo: her legs get longer when one pulls at her, down or up. */
export class LevelSorrel4_6 extends level({ girl: Node, skirt: Node, measure: Node, buttons: [Node] }) {
  openTouch() {
    const { skirt, measure } = this;
    pull(skirt);
    press([skirt, measure, ...this.buttons], wrong);
    listen(this.girl, { move: this.stretch });
    tap(this.girl, () => stir(this.girl));
  }

  /** By as much as the finger gets away from where it landed; two of them may draw her apart. */
  private stretch = ({ touch: { delta, location, start } }: TouchEvent) => {
    const { girl } = this;
    const pull = Math.sign(location.y - start.y) * delta.y;
    girl.height = Math.min(LONGEST, Math.max(SHORTEST, girl.height + pull));
    if (girl.height < TALL) return;
    display(girl, 'tall');
    right({ x: 0, y: 98 });
  };
}
