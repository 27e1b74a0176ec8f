import { call, easeIn, easeOut, moveTo, sequence } from '../../engine/actions.ts';
import { between, display, level, Node, pull, right, tap, wrong } from '../../level/words.ts';

/** The duck can't jump higher, but the ruler can be pushed into the ground. */
export class LevelSorrel17_327 extends level({ duck: Node, numLenght: Node, bt: Node }) {
  openTouch() {
    const { duck, numLenght } = this;
    const ground = duck.position;
    const lowering = between({ yMin: -180, yMax: numLenght.y });
    let isJumping = false;

    pull(numLenght, { along: 'y', within: (place, node) => !isJumping && lowering(place, node) });

    const land = call(() => {
      isJumping = false;
      display(duck, 'duck');
    });
    const judge = call(() => {
      if (numLenght.y <= -158) return right({ x: 0, y: -100 });
      wrong({ x: 0, y: -100 });
      duck.run(sequence(moveTo(0.5, ground.x, ground.y, easeIn), land));
    });
    tap(
      this.bt,
      () => {
        if (isJumping) return;
        isJumping = true;
        display(duck, 'jump');
        duck.run(sequence(moveTo(0.5, duck.x, 274, easeOut), judge));
      },
      { at: 'start' },
    );
  }
}
