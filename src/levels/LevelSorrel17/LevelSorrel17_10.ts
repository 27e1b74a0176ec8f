import { moveBy, moveTo, together, turnBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  goTo,
  level,
  Node,
  OneFinger,
  onto,
  right,
  tap,
  undisturbed,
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
    const shoot = undisturbed(({ current }, over) => {
      const { x, y, dive, to } = shots.get(current)!;
      football.state.isNotMove = true;
      football.run(together(turnBy(1, 1800), moveTo(1, x, y)));
      this.after(1, () => {
        football.opacity = 0;
        display(man, dive);
        man.moveTo(to, line.y);
      });
      this.after(1.3, () => {
        wrong(man);
        display(man, 'manStand');
        man.moveTo(line.x, line.y);
        football.moveTo(spot.x, spot.y);
        football.opacity = 255;
        football.state.isNotMove = false;
        over();
      });
    });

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
