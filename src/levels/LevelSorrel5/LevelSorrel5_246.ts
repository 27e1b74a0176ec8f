import { turnTo } from '../../engine/actions.ts';
import { display, drag, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** Three friends, three sacks: the third one jumps into a friend's, not into his own, and then all of them do. */
export class LevelSorrel5_246 extends level({
  man1: Node,
  man2: Node,
  man3: Node,
  pocket1: Node,
  pocket2: Node,
  pocket3: Node,
}) {
  openTouch() {
    const { man1, man2, man3, pocket1, pocket2, pocket3 } = this;
    press([man1, man2], wrong);
    drag(man3, onto(pocket1, pocket2, pocket3), (event, pocket) => {
      goTo(man3, { x: pocket.x, y: man1.y }, 0.12);
      if (pocket === pocket3) return wrong(event);
      // The outer two lean aside, so that one sees all three faces.
      for (const [index, man] of [man1, man3, man2].entries()) {
        const side = index - 1;
        goTo(man, { x: pocket.x + 30 * side, y: man1.y }, 0.3);
        man.run(turnTo(0.3, 20 * side));
        // His name stays upright.
        man.children[0].rotation = -20 * side;
        display(man, `${man.name}Laughing`);
      }
      man3.children[0].y += 42;
      // At the edge of the picture his name would be cut off.
      if (pocket === pocket1) man1.children[0].moveTo(46, 131);
      right(pocket);
    });
  }
}
