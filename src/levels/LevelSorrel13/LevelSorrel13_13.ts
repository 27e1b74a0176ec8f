import { call, fadeOut, moveTo, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  display,
  drag,
  forAWhile,
  inArea,
  level,
  Node,
  overlap,
  right,
  scaled,
  tap,
  wrong,
} from '../../level/words.ts';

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
    tap([boy, ghost], () => forAWhile(0.8, [boy, ghost], tickle), { forEver: false });

    // Its fluffy ends may still touch the sun.
    const covers = (cloud: Node) => overlap(scaled(cloud.worldBox, 0.8, 1), sun);
    drag(
      cloudArr,
      () => !cloudArr.some(covers),
      () => {
        ghost.run(fadeOut(0.3));
        right(sun);
        display(bg, 'bg2');
        display(boy, 'boy2');
      },
      { along: 'x', within: inArea, back: 'never', forEver: false },
    );
  }
}
