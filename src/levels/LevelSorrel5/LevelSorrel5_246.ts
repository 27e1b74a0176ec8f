import { decoy, display, drag, goTo, level, Node, onto, right, wrong } from '../../level/words/write.ts';

/** Three friends, three sacks: the third one jumps into a friend's, not into his own. */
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
    decoy(man1, man2);
    drag(man3, onto(pocket1, pocket2, pocket3), (event, pocket) => {
      const friend = [man1, man2][[pocket1, pocket2].indexOf(pocket)];
      const place = { x: friend ? friend.x + 42 : pocket3.x, y: man1.y };
      goTo(man3, place, 0.12);
      if (!friend) return wrong(event);
      man3.children[0].y += 42;
      for (const man of [man1, man2, man3]) display(man, `${man.name}Laughing`);
      right(pocket);
    });
  }
}
