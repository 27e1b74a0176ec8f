import { place, repeat, scaleTo, sequence, wait } from '../../engine/actions.ts';
import { display, drag, goTo, level, Node, onto, right, tap, tapDecoy, wrong } from '../../level/words.ts';

/** The gopher is gone before anybody can hit it, as long as it has two holes. */
export class LevelSorrel17_113 extends level({
  hole1_1: Node,
  hole2_1: Node,
  house: Node,
  mouse: Node,
  snowman: Node,
}) {
  openTouch() {
    const { hole1_1, hole2_1, mouse, snowman } = this;
    const comeOut = ({ x, y }: Node) => sequence(place(x, y - 45), scaleTo(0.12, 1));
    const lookOut = (hole: Node) => sequence(comeOut(hole), wait(0.9), scaleTo(0.1, 1, 0), wait(0.3));
    mouse.run(repeat(sequence(lookOut(hole1_1), lookOut(hole2_1))));

    // Whoever hits a hole was too late.
    tapDecoy(this.house, hole1_1, hole2_1);
    tap(
      mouse,
      event => {
        wrong(event);
        mouse.scaleY = 0;
      },
      { at: 'start' },
    );
    drag(snowman, onto(hole1_1, hole2_1), (_, hole) => {
      right(snowman);
      display(snowman, 'stuck');
      goTo(snowman, { x: hole.x, y: hole.y + 20 });
      mouse.stop();
      mouse.scaleY = 0;
      display(mouse, 'mouse2');
      mouse.run(comeOut(hole === hole1_1 ? hole2_1 : hole1_1));
    });
  }
}
