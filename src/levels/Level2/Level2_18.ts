import { display, level, Node, press, right, wrong } from '../../level/words.ts';

/** Tomatoes with eggs are red and yellow, and so is one of the lipsticks. */
export class Level2_18 extends level({ lipArray: [Node], cook: Node }) {
  openTouch() {
    const { lipArray, cook } = this;
    const [, mixed] = lipArray;
    press([cook, ...lipArray.filter(lip => lip !== mixed)], wrong);
    press(mixed, event => {
      display(cook, 'glad');
      right(event);
    });
  }
}
