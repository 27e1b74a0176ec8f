import { display, level, loose, Node, pull, right, tap } from '../../level/words.ts';

/** Whoever lives next door lives beyond the edge of the screen. */
export class LevelSorrel13_115 extends level({ parentNode: Node, boy: Node, duckArr: [Node] }) {
  openTouch() {
    const { parentNode, boy, duckArr } = this;
    const view = parentNode.parent!;
    const [aside, upward] = [(parentNode.width - view.width) / 2, (parentNode.height - view.height) / 2];
    pull(parentNode, { within: ({ x, y }) => Math.abs(x) <= aside && Math.abs(y) <= upward });
    loose(duckArr);
    pull(boy);
    tap(
      boy,
      event => {
        display(boy, 'waving');
        right(event);
      },
      { still: true },
    );
  }
}
