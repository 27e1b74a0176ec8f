import { display, dragDecoy, fill, goTo, level, Node, right, tap, tapDecoy, wrong } from '../../level/words.ts';

/** Three apples can't be shared by two, but the word for them has two characters. */
export class LevelSorrel13_38 extends level({
  desk: Node,
  boy: Node,
  girl: Node,
  pingLabel: Node,
  guoLabel: Node,
  appleArr: [Node],
}) {
  openTouch() {
    const { desk, boy, girl, pingLabel, guoLabel } = this;
    tapDecoy(boy, girl);
    dragDecoy(...this.appleArr);
    tap(desk, wrong, { at: 'release' });
    const serve = (person: Node) => {
      display(person, `${person.name}_served`);
      goTo(dishes.get(person)!, person.children[0]);
    };
    const share = () => right({ x: 0, y: -186 });
    const dishes = fill([pingLabel, guoLabel], [boy, girl], share, { placed: (_, person) => serve(person) });
  }
}
