import { moveBy, overshoot, scaleTo } from '../../engine/actions.ts';
import { closerTo, display, drag, dragDecoy, goHome, level, Node, onto, right, stayAt } from '../../level/words.ts';

/** An umbrella catches the wind as well as a parachute. */
export class LevelSorrel17_116 extends level({ hat: Node, luggage: Node, man: Node, umbrella: Node }) {
  openTouch() {
    const { hat, man, umbrella } = this;
    dragDecoy(hat, this.luggage);
    const land = () => {
      goHome(man, 0);
      display(man, 'man2');
      display(umbrella, 'umbrella2');
      stayAt(umbrella, { x: man.x + 80, y: man.y + 180 }, 0);
      right(umbrella);
      umbrella.run(scaleTo(0.3, 1, 1, overshoot));
      for (const node of [man, umbrella]) node.run(moveBy(1.1, 0, -130));
    };
    drag(umbrella, onto(man), land);
    // Or he comes to it, unless it is the hat that he is after.
    drag(man, closerTo(umbrella, hat), land);
  }
}
