import { display, fill, level, Node, nothing, press, right, wrong } from '../../level/words.ts';

/** The eggs look alike, but for their cracks: each of them is a letter. */
export class Level2_21 extends level({ baldArray: [Node], labelArray: [Node], hen: Node }) {
  openTouch() {
    const { baldArray: eggs, labelArray: names, hen } = this;
    const [a, b, c, d] = names;
    const cracks = [a, d, b, c];
    const middle = { x: 0, y: 43 };
    press(hen, wrong);
    const lying = fill(
      names,
      eggs,
      () => {
        if (eggs.some((egg, index) => lying.get(egg) !== cracks[index])) {
          wrong(middle);
          return lying.empty();
        }
        for (const egg of eggs) display(egg, 'hatched');
        display(hen, 'glad');
        right(middle);
      },
      { home: 'start', miss: nothing },
    );
  }
}
