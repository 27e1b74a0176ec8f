import { moveBy, turnTo } from '../../engine/actions.ts';
import {
  answerCalls,
  drag,
  exactly,
  goTo,
  isCutOff,
  level,
  lost,
  Node,
  nothing,
  onto,
  right,
  type TouchEvent,
} from '../../level/words.ts';

/** An elephant on one pan flings off what lies on the other. There is only one throw. */
export class LevelPell6_33 extends level({ scales_1: Node, scales_2: Node, animal: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { scales_1, scales_2, animal } = this;
    const [left, rightPan] = scales_2.children;
    const loads = [...animal.children];
    const [elephant, rabbit, watermelon, bomb] = loads;
    const kilos = new Map(loads.map((load, index) => [load, [20, 12, 8, 5][index]]));
    const weight = (pan: Node) => pan.children.reduce((sum, load) => sum + kilos.get(load)!, 0);

    const put = (load: Node, pan: Node) => {
      pan.add(load);
      goTo(load, { x: 0, y: 0 }, 0);
    };
    const weigh = () => {
      const tilt = weight(rightPan) - weight(left);
      scales_2.run(turnTo(0.5, tilt));
      if (tilt > -15) return lost(scales_1);
      this.node.adopt(bomb);
      bomb.run(moveBy(1, 0, 1000));
      right(scales_1);
    };

    put(bomb, rightPan);
    const drop = ({ current }: TouchEvent, pan: Node) => {
      put(current, pan);
      weigh();
    };
    // Nobody wastes the only throw by a drop that just misses.
    const panOf = (load: Node) => exactly(onto(left, rightPan))(load) || (load === elephant && onto(left)(load));
    drag([elephant, rabbit, watermelon], panOf, drop, { miss: nothing });
    answerCalls(elephant, left);
    const lift = () => animal.adopt(bomb);
    // Nobody gets rid of it by hand.
    const fallBack = (event: TouchEvent) => {
      put(bomb, rightPan);
      if (!isCutOff(event)) weigh();
    };
    drag(bomb, onto(left, rightPan), drop, { start: lift, back: 'never', miss: fallBack });
  }
}
