import { fadeIn, jumpTo, scaleTo, together } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  goTo,
  inTurn,
  lastOf,
  level,
  Node,
  onto,
  pan,
  press,
  right,
  stayAt,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** A giraffe looks into her bowl. The rail over the window runs on to the left, and there hangs the curtain. */
export class LevelSorrel5_177 extends level({
  mainLayer: Node,
  windowSpr: Node,
  windowCheckNode: Node,
  curtain: Node,
  woman: Node,
  dog: Node,
  cat: Node,
  ghost: Node,
}) {
  openTouch() {
    const { mainLayer, windowSpr, windowCheckNode, curtain, woman, ghost } = this;
    pan(mainLayer, { within: between({ xMin: 0, xMax: 360 }) });
    press([windowSpr, woman], wrong);
    drag(curtain, onto(windowCheckNode), () => {
      goTo(mainLayer, { x: 0, y: 0 }, 0.15);
      stayAt(curtain, windowCheckNode, 0);
      display(woman, 'content');
      right(windowSpr);
    });
    const hopOut = ({ current: pet }: TouchEvent) => {
      const { x, y } = windowCheckNode;
      pet.state.isNotMove = true;
      pet.run(together(jumpTo(1, x, y, 90), scaleTo(1, 0)));
    };
    // When both play in the garden, somebody else keeps her company.
    const bothGone = lastOf(2, () => ghost.run(fadeIn(0.5)));
    drag([this.dog, this.cat], onto(windowCheckNode), inTurn(hopOut, bothGone));
  }
}
