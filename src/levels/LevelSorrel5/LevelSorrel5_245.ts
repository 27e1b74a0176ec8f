import { display, drag, goTo, inTurn, level, Node, onto, right, unlisten, wrong } from '../../level/words.ts';
import { WriteLevel } from '../../level/writing/WriteLevel.ts';

/** He has a cold, and wherever she sits, she moves up to him. Her sleepy friend would take both of the free seats, lying. */
export class LevelSorrel5_245 extends level(
  {
    girl: Node,
    man: Node,
    boyCheckNode: Node,
    girlCheckNode: Node,
  },
  WriteLevel,
) {
  openTouch() {
    const { girl, man, boyCheckNode, girlCheckNode } = this;
    const free = (isFree: boolean) => {
      for (const friend of [girl, man]) friend.state.isNotMove = !isFree;
    };
    drag(girl, onto(boyCheckNode), event => {
      const home = girl.state.startPos!;
      free(false);
      goTo(girl, girlCheckNode, 0.3);
      display(girl, 'girl2');
      wrong(event);
      this.after(1.2, () => {
        goTo(girl, home, 0);
        display(girl, 'girl1');
        free(true);
      });
    });

    const lieDown = () => {
      man.angle = 0;
      display(man, 'man2');
      man.children[0].y = 75;
      unlisten(man);
      drag(man, onto(boyCheckNode), () => {
        free(false);
        goTo(man, boyCheckNode, 0.1);
        display(girl, 'girl3');
        right(girl);
      });
    };
    const standUp = () => {
      man.angle = 0;
    };
    this.rotateTarget({
      elementNode: man,
      rotationRangeArr: [[25, 335]],
      winCallback: lieDown,
      errorCallback: inTurn(standUp, wrong),
    });
  }
}
