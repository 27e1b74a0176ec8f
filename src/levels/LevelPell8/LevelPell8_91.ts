import { type Action, scaleTo, sequence, wait } from '../../engine/actions.ts';
import {
  type Act,
  almost,
  answerCalls,
  display,
  level,
  Node,
  overlap,
  press,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

const jelly = [
  scaleTo(0.06, 0.63, 1.3),
  scaleTo(0.12, 1.1, 0.7),
  scaleTo(0.07, 0.8, 1.1),
  scaleTo(0.07, 1.1, 0.95),
  scaleTo(0.07, 1),
];
const wobble: Action = sequence(...jelly, wait(0.5), ...jelly);

/** A finger is too soft for these bubbles. The exclamation mark has a point, and pops all but one. */
export class LevelPell8_91 extends level({ title_2: Node, bubbles: Node }) {
  openTouch() {
    const { title_2: mark } = this;
    const bubbles = [...this.bubbles.children];
    const strongest = bubbles[5];
    press(bubbles, event => {
      event.current.stop();
      event.current.run(wobble);
      wrong(event);
    });
    answerCalls(mark, strongest);
    const prick: Act = event => {
      for (const bubble of bubbles.filter(each => each.active && overlap(each, mark))) {
        if (bubble !== strongest) {
          bubble.active = false;
          continue;
        }
        display(strongest, 'strongest');
        right(event, 2);
      }
    };
    wield(mark, prick, { miss: almost(mark) });
  }
}
