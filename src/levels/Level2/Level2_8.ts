import { display, gripTogether, level, Node, press, right, wrong } from '../../level/words.ts';

/** The sentence can be read in two ways, and both of its days want to be pressed at once. */
export class Level2_8 extends level({ dayItem: [Node], friends: Node }) {
  openTouch() {
    const { dayItem, friends } = this;
    const [wednesday, sunday] = [dayItem[2], dayItem[6]];
    press([friends, ...dayItem.filter(day => day !== wednesday && day !== sunday)], wrong);
    const agree = () => {
      display(friends, 'agreed');
      for (const day of [wednesday, sunday]) display(day, 'chosen');
      right(wednesday);
      right(sunday);
    };
    gripTogether([wednesday, sunday], agree, { letGo: wrong });
  }
}
