import { easeIn, moveTo, turnTo } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { click, display, drag, inTurn, level, Node, right, tap, wrong, wrongTap } from '../../level/words.ts';

/** They all look alike: only one comes off when it is pulled, and that one has to be pointed out. */
export class LevelSorrel14_16 extends level({ hook1: Node, hook2: Node, hook3: Node, dog: Node }) {
  openTouch() {
    const { hook1, hook2, hook3, dog } = this;
    const start = hook3.position;
    let isLoose = false;
    const found = inTurn(click, event => {
      right(event);
      hook3.run(moveTo(0.4, dog.x, dog.y + 110, easeIn));
      this.after(0.4, () => {
        hook3.active = false;
        display(dog, 'wrapped');
      });
    });
    tap([hook1, hook2], wrong, { at: 'release' });
    drag(hook3, () => isLoose, found, {
      back: 'never',
      tap: event => (isLoose ? found : wrongTap)(event),
      miss: inTurn(click, () => {
        isLoose = Math.round(distance(hook3.position, start)) > 20;
        if (isLoose) hook3.run(turnTo(0.2, 16));
      }),
    });
  }
}
