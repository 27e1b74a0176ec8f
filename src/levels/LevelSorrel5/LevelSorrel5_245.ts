import { call, sequence, wait } from '../../engine/actions.ts';
import {
  almost,
  decoy,
  display,
  drag,
  forAWhile,
  goHome,
  goTo,
  inJest,
  isTurned,
  level,
  Node,
  nothing,
  onto,
  right,
  turn,
  unlisten,
  went,
  wrong,
} from '../../level/words.ts';

/** He has a cold, and wherever she sits, she moves up to him. Her sleepy friend would take both of the free seats, lying. */
export class LevelSorrel5_245 extends level({
  bg: Node,
  girl: Node,
  man: Node,
  boyCheckNode: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { girl, man, boyCheckNode, girlCheckNode } = this;
    decoy(this.bg);
    const moveUp = () => {
      display(girl, 'girl2');
      goTo(girl, { x: girl.x, y: girlCheckNode.y }, 0.1);
      girl.run(
        sequence(
          wait(0.5),
          call(() => goTo(girl, girlCheckNode, 0.3)),
        ),
      );
    };
    drag(girl, inJest(onto(boyCheckNode)), event => {
      forAWhile(1.2, [girl], moveUp, () => goHome(girl, 0));
      wrong(event);
    });

    const takeSeats = () => {
      goTo(man, boyCheckNode, 0.1);
      display(girl, 'girl3');
      display(this.bg, 'relieved');
      right(girl);
    };
    const lieDown = () => {
      display(man, 'man2');
      man.children[0].y = 75;
      unlisten(man);
      drag(man, onto(boyCheckNode), takeSeats);
    };
    turn(man, nothing, {
      release: event => {
        const isAcross = isTurned(man, [25, 335]);
        man.angle = 0;
        if (!isAcross) almost(man)(event);
        // Who pulls him up to the free seats is on the right way.
        if (isAcross || went(event, 'up') > 150) lieDown();
      },
    });
  }
}
