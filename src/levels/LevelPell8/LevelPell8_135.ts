import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import {
  type Act,
  decoy,
  display,
  drag,
  goTo,
  level,
  lost,
  Node,
  nothing,
  onto,
  progress,
  right,
  solved,
  takenOff,
  unlisten,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Whoever calls all his friends to a feast had better have one. */
export class LevelPell8_135 extends level({
  scoreLab: Label,
  hole: Node,
  bread: Node,
  stone: Node,
  ant: Node,
  friends: Node,
  collider: Node,
}) {
  openTouch() {
    const { scoreLab, hole, bread, ant, collider: spot } = this;
    const friends = this.friends.children;
    const { x, y } = ant;
    const judge = () => {
      const isThere = !takenOff(bread);
      scoreLab.text = isThere ? '100' : '0';
      display(ant, isThere ? 'ant_1' : 'ant_4');
      for (const friend of friends) display(friend, isThere ? 'ant_1' : 'ant_3');
      if (isThere) return lost(scoreLab.node);
      // A finger may still hold it.
      vanish(bread);
      right(scoreLab.node, 2);
    };
    const fetch = call(() => {
      display(ant, 'ant_2');
      for (const [index, friend] of friends.entries())
        this.after(0.5 * (index + 1), () => {
          friend.active = true;
          const arrived = call(() => index === friends.length - 1 && judge());
          friend.run(sequence(moveTo(1, x + 50 * (index - 1), y), arrived));
        });
    });
    // Neither a rubbed-out 6 nor a blocked hole ruins its good name.
    decoy(ant, scoreLab.node, this.stone);
    const takeAway: Act = event => {
      progress(event);
      wrong(event);
      solved();
      // Or his friends would see it lie right beside the ring.
      vanish(bread);
    };
    const invite = () => {
      goTo(bread, spot, 0);
      unlisten(bread);
      drag(bread, takenOff, takeAway, { miss: nothing });
      const shout = call(() => display(ant, 'ant_1'));
      ant.run(sequence(moveTo(1, hole.x, hole.y - 66), shout, wait(0.5), fetch));
    };
    drag(bread, onto(spot), invite);
  }
}
