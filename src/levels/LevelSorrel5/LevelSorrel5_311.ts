import { repeat, turnBy } from '../../engine/actions.ts';
import {
  display,
  gripTogether,
  level,
  loose,
  Node,
  once,
  press,
  right,
  swipe,
  whollyInFrame,
  wrong,
} from '../../level/words.ts';

/** The wire of a toy has a gap, and its ends are screwed down. Two fingers close it. */
export class LevelSorrel5_311 extends level({
  curtain: Node,
  fan1: Node,
  fan2: Node,
  girl: Node,
  kit: Node,
  fanCheckNode1: Node,
  fanCheckNode2: Node,
}) {
  openTouch() {
    const { curtain, fan1, fan2, girl, kit, fanCheckNode1, fanCheckNode2 } = this;
    press(fan1, wrong);
    const run = () => {
      fan2.run(repeat(turnBy(1, 1080)));
      display(girl, 'cool');
      display(kit, 'closed');
      right(fan2, 2);
    };
    gripTogether([fanCheckNode1, fanCheckNode2], run, { letGo: wrong });
    swipe(
      curtain,
      'up',
      once(() => display(curtain, 'curtain2')),
    );
    loose(curtain, { fingers: 2, within: whollyInFrame });
  }
}
