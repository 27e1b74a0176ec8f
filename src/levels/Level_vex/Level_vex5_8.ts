import { display, level, Node, right, type TouchEvent, tap, wrong } from '../../level/words.ts';

/** Six rabbits sit on the hills, and one in the question. */
export class Level_vex5_8 extends level({ rabbits: [Node], ducks: [Node], title1: Node }) {
  openTouch() {
    const { ducks, title1 } = this;
    const rabbits = [...this.rabbits, title1];
    const find = (event: TouchEvent) => {
      event.current.opacity = 0;
      if (rabbits.some(rabbit => rabbit.opacity)) return;
      for (const duck of ducks) display(duck, 'duck_glad');
      // Found, they all come out again.
      for (const rabbit of rabbits) rabbit.opacity = 255;
      right(event);
    };
    tap(rabbits, find);
    tap(ducks, event => {
      for (const rabbit of rabbits) rabbit.opacity = 255;
      wrong(event);
    });
  }
}
