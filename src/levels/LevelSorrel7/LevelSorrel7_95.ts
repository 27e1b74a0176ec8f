import {
  between,
  display,
  drag,
  dragDecoy,
  forAWhile,
  goTo,
  hold,
  inTurn,
  level,
  Node,
  nothing,
  press,
  right,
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
    const complain = () => {
      if (bubble.active) return;
      bubble.active = true;
      this.after(1.2, () => (bubble.active = false));
    };
    press(girl, inTurn(wrong, complain));
    const appear = () => {
      display(boy, 'boy1');
      goTo(boy, { x: 88, y: -235 }, 0.3);
      display(girl, 'glad');
      display(ghost, 'cheering');
      trophy1.active = false;
      right(girl);
    };
    // Whoever has pushed it halfway pushes on.
    const rail = { along: 'x', within: between({ xMin: door.x, xMax: 311 }), back: 'never', miss: nothing } as const;
    drag(door, () => door.x >= 300, appear, rail);
    const peep = () =>
      forAWhile(1.7, () => {
        const open = (isOpen: boolean) => {
          door.active = !isOpen;
          door.state.isNotMove = isOpen;
          door2.active = isOpen;
          display(boy, isOpen ? 'boy2' : 'asleep');
        };
        open(true);
        return () => open(false);
      });
    hold(coffin, 1.5, peep);
    hold(door, 1.5, peep, { tooSoon: nothing });
  }
}
