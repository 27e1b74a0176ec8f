import {
  between,
  display,
  drag,
  dragDecoy,
  endShow,
  forAWhile,
  goTo,
  hold,
  level,
  Node,
  nothing,
  press,
  right,
  showFor,
  wrong,
} from '../../level/words.ts';

/** Who should hand over the cup sleeps by day, as vampires do, in his trunk with a sliding front. */
export class LevelSorrel7_95 extends level({
  bubble: Node,
  coffin: Node,
  door: Node,
  ghost: Node,
  girl: Node,
  boy: Node,
  trophy1: Node,
  trophy2: Node,
  trophy3: Node,
  door2: Node,
}) {
  openTouch() {
    const { bubble, coffin, door, ghost, girl, boy, trophy1, door2 } = this;
    dragDecoy(trophy1, this.trophy2, this.trophy3);
    press(ghost, wrong);
    press(girl, event => {
      wrong(event);
      showFor(1.2, bubble);
    });
    const appear = () => {
      display(boy, 'boy1');
      display(door, 'doorQuiet');
      goTo(boy, { x: 88, y: -235 }, 0.3);
      display(girl, 'glad');
      display(ghost, 'cheering');
      trophy1.active = false;
      right(girl);
    };
    // Whoever has pushed it halfway pushes on, also when he has just peeped.
    const rail = { along: 'x', within: between({ xMin: door.x, xMax: 311 }), moved: endShow } as const;
    drag(door, () => door.x >= 300, appear, { ...rail, back: 'never', miss: nothing });
    const peep = () =>
      forAWhile(1.7, [door, door2, boy], () => {
        door.active = false;
        door2.active = true;
        display(boy, 'boy2');
      });
    hold(coffin, 1.5, peep);
    hold(door, 1.5, peep, { tooSoon: nothing });
  }
}
