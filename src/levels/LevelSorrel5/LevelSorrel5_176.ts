import {
  between,
  display,
  goHome,
  goTo,
  hold,
  isHome,
  level,
  Node,
  nothing,
  right,
  undisturbed,
  whileHeld,
  wield,
  wrong,
} from '../../level/words.ts';

/** Whoever pushes the heavy door finds somebody behind it who pushes back. The lock beside it knows a finger. */
export class LevelSorrel5_176 extends level({ door1: Node, door2: Node, bt: Node, ghost: Node }) {
  openTouch() {
    const { door1, door2, bt, ghost } = this;
    const { x, y } = door2;
    const pushBack = undisturbed((event, over) => {
      wrong(event);
      this.after(0.4, () => {
        goHome(door2, 0.1);
        over();
      });
    });
    const bounds = between({ xMin: x, xMax: x + 200 });
    wield(door2, nothing, { fingers: 2, along: 'x', within: bounds, back: 'never', miss: pushBack });
    const look = (picture: string) => () => display(bt, picture);
    whileHeld(bt, look('bt2'), look('bt1'));
    hold(bt, 1.5, () => {
      if (!isHome(door2)) return;
      ghost.active = false;
      goTo(door2, { x: x + 200, y }, 0.1);
      right(door1);
    });
  }
}
