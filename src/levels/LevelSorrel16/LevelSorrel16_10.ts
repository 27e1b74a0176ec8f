import { type Action, call, jumpTo, mirror, moveBy, moveTo, place, sequence, wait } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  animate,
  click,
  display,
  endShow,
  forAWhile,
  level,
  Node,
  nothing,
  right,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** Beyond the edge of the screen. */
const outside = (node: Node) => (AREA.width + node.width) / 2;

/** No jump is long enough; but the world is round, and the other side can be reached from behind. */
export class LevelSorrel16_10 extends level({ dog: Node, bt1: Node, bt2: Node }) {
  openTouch() {
    const { dog } = this;
    const up = sequence(moveBy(0.45, 0, 100), moveBy(0.45, 0, -100));
    const over = sequence(jumpTo(0.7, 0, -200, 200), wait(0.3));
    tap(this.bt1, () => this.jump(up), { at: 'start' });
    tap(this.bt2, () => this.jump(over), { at: 'start' });
    swipe(dog, 'left', () => this.goRound(), { distance: 50, tap: nothing });
  }

  private jump(way: Action) {
    const { dog } = this;
    const fail = call(() => wrong(dog));
    forAWhile(1.1, [dog], () => {
      animate(dog, ['dog2', 'dog3'], 0.2);
      dog.run(sequence(way, fail));
    });
  }

  private goRound() {
    const { dog } = this;
    endShow();
    const { x, y } = dog;
    click();
    right(this.node);
    animate(dog, ['dog2', 'dog3'], 0.2, { wrapMode: 'loop' });
    const arrive = call(() => display(dog, 'arrived'));
    const away = outside(dog);
    dog.run(sequence(mirror(), moveTo(0.5, -away, y), place(away, y), moveTo(0.5, -x, y), arrive));
  }
}
