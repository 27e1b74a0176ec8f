import { call, fadeOut, moveBy, moveTo, repeat, scaleTo, sequence } from '../../engine/actions.ts';
import {
  display,
  drag,
  forAWhile,
  inArea,
  isSeen,
  level,
  Node,
  overlap,
  progress,
  right,
  type TouchEvent,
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
    tap([boy, ghost], () => forAWhile(0.8, [boy, ghost], tickle));

    // Who pulls one up or down sees which way it goes; and what hung before the sun is on its way.
    let taken = 0;
    let wasInFront = false;
    const start = ({ current: cloud }: TouchEvent) => {
      taken = cloud.x;
      wasInFront = overlap(cloud, sun);
    };
    const miss = (event: TouchEvent) => {
      const cloud = event.current;
      const isStill = Math.abs(cloud.x - taken) < 15;
      if (isStill) cloud.run(sequence(moveBy(0.15, -25, 0), moveBy(0.25, 45, 0), moveBy(0.15, -20, 0)));
      if (isStill || wasInFront) progress(event);
      wrong(event);
    };
    drag(
      cloudArr,
      () => isSeen(sun, ...cloudArr),
      () => {
        ghost.run(fadeOut(0.3));
        right(sun);
        display(bg, 'bg2');
        display(boy, 'boy2');
      },
      { along: 'x', within: inArea, back: 'never', start, miss },
    );
  }
}
