import { mirror, moveBy, sequence, together, turnTo, wait } from '../../engine/actions.ts';
import { holds } from '../../engine/geometry.ts';
import {
  burst,
  decoy,
  display,
  isOn,
  knock,
  level,
  Node,
  nothing,
  once,
  press,
  right,
  swipe,
  type TouchEvent,
  tap,
  unlisten,
} from '../../level/words.ts';

/** Ghosts are afraid of a face that is lit from below. */
export class LevelSorrel7_96 extends level({
  wall: Node,
  boy: Node,
  head: Node,
  face: Node,
  fingers: Node,
  flashlight: Node,
  ghost: Node,
  girl: Node,
  light: Node,
  tongue: Node,
  urine: Node,
  boyCheckNode: Node,
  flashlightCheckNode: Node,
}) {
  openTouch() {
    const {
      wall,
      boy,
      head,
      face,
      fingers,
      flashlight,
      ghost,
      girl,
      light,
      tongue,
      urine,
      boyCheckNode,
      flashlightCheckNode,
    } = this;
    decoy(girl);
    knock(ghost, 5, () => (tongue.active = true));
    // Whoever startles him has his lemonade on the floor.
    tap(
      boyCheckNode,
      burst(5, () => (urine.active = true)),
    );
    const lightUpTheShelf = () => {
      girl.active = true;
      flashlight.run(turnTo(0.15, -45));
    };
    const lightUpHisFace = () => {
      // So low that one sees what a face he makes.
      flashlight.run(together(turnTo(0.15, -113), moveBy(0.15, 12, -28)));
      boy.active = false;
      face.active = true;
      display(fingers, 'fingersLit');
      display(girl, 'relieved');
      ghost.run(sequence(wait(0.3), mirror(), moveBy(0.5, 300, 0)));
      right(wall);
    };
    // Whoever leads the torch itself up to his face means just that.
    const isLed = (event: TouchEvent) =>
      !event.touch.isStill && holds(flashlightCheckNode.worldBox, event.touch.start) && isOn(event, head);
    press(flashlightCheckNode, event => {
      unlisten(flashlightCheckNode);
      light.active = ghost.active = true;
      if (isLed(event)) return lightUpHisFace();
      // The torch may also be pulled towards him.
      const next = once(lightUpTheShelf, lightUpHisFace);
      swipe(boyCheckNode, ['up', 'left'], event => (isLed(event) ? lightUpHisFace() : next(event)), { tap: nothing });
    });
  }
}
