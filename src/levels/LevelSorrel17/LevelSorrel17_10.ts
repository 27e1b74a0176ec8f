import { call, moveBy, moveTo, sequence, together, turnBy, wait } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  forAWhile,
  goTo,
  level,
  Node,
  OneFinger,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** This keeper holds every shot, but not a ball that is carried past him. */
export class LevelSorrel17_10 extends level({
  arrowLeft: Node,
  arrowUp: Node,
  arrowRight: Node,
  football: Node,
  man: Node,
  net: Node,
  netNode: Node,
}) {
  openTouch() {
    const { arrowLeft, arrowUp, arrowRight, football, man, net, netNode } = this;
    const [spot, line] = [football.position, man.position];
    const shots = new Map([
      [arrowLeft, { x: spot.x - 113, y: net.y - 31, dive: 'manLeft', to: -30 }],
      [arrowUp, { x: spot.x, y: net.y + 29, dive: 'manUp', to: line.x }],
      [arrowRight, { x: spot.x + 113, y: net.y - 46, dive: 'manRight', to: 20 }],
    ]);
    const shoot: Act = ({ current }) => {
      const { x, y, dive, to } = shots.get(current)!;
      const save = () => {
        football.opacity = 0;
        display(man, dive);
        man.moveTo(to, line.y);
      };
      const saved = call(() => wrong(man));
      forAWhile(1.4, [football, man], () =>
        football.run(sequence(together(turnBy(1, 1800), moveTo(1, x, y)), call(save), wait(0.3), saved)),
      );
    };

    const guard = new OneFinger();
    tap([...shots.keys()], event => guard.touch || shoot(event));
    tap(man, wrong, { at: 'release' });
    drag(
      football,
      onto(netNode),
      () => {
        right(football);
        display(man, 'beaten');
        // It comes to rest in the net, and he jumps the wrong way.
        const side = football.x < 0 ? -1 : 1;
        goTo(football, { x: 135 * side, y: -12 });
        man.run(moveBy(0.3, -120 * side, 0));
      },
      { guard },
    );
  }
}
