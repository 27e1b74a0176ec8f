import { call, fadeOut, moveTo, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import { display, drag, forAWhile, inArea, isSeen, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Nothing frightens a ghost but daylight. */
export class LevelSorrel13_13 extends level({ bg: Node, sun: Node, cloudArr: [Node], boy: Node, ghost: Node }) {
  openTouch() {
    const { bg, sun, cloudArr, boy, ghost } = this;
    const laugh = () => {
      display(boy, 'tickled');
      wrong(ghost);
    };
    const tickle = () => {
      ghost.run(repeat(sequence(scaleTo(0.2, 0.8), scaleTo(0.2, 1))));
      ghost.run(sequence(moveTo(0.5, boy.x + 50, boy.y + 100), call(laugh)));
    };
    tap([boy, ghost], () => forAWhile(0.8, [boy, ghost], tickle));

    drag(
      cloudArr,
      () => isSeen(sun, ...cloudArr),
      () => {
        ghost.run(fadeOut(0.3));
        right(sun);
        display(bg, 'bg2');
        display(boy, 'boy2');
      },
      { along: 'x', within: inArea, back: 'never' },
    );
  }
}
