import { decoy, display, drag, dragDecoy, goHome, level, Node, nothing, off, onto, right } from '../../level/words.ts';

/** The lamp has lost its bulb, and that hides behind the curtain. */
export class LevelPell8_34 extends level({
  stage: Node,
  bulb_1: Node,
  curtain: Node,
  light: Node,
  bulb_2: Node,
  verb: Node,
}) {
  openTouch() {
    const { bulb_1, bulb_2, light, curtain } = this;
    decoy(light);
    dragDecoy(this.verb);
    drag(curtain, off(bulb_1), nothing);
    drag(bulb_1, onto(light), event => {
      bulb_1.active = false;
      bulb_2.active = true;
      display(this.stage, 'stage_lit');
      goHome(curtain, 0.4);
      right(event, 2);
    });
  }
}
