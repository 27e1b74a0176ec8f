import {
  display,
  drag,
  level,
  Node,
  nothing,
  onto,
  right,
  type TouchEvent,
  tap,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Five children, four cakes, and one more in the prompt. */
export class LevelSorrel16_18 extends level({ cakeTitle: Node, cakeArr: [Node], roleArr: [Node] }) {
  openTouch() {
    const hungry = new Set(this.roleArr);
    const child = (cake: Node) => onto(...hungry)(cake);
    const eats = (cake: Node) => (_: TouchEvent, role: Node) => {
      cake.active = false;
      hungry.delete(role);
      display(role, `${role.name}_1`);
      if (!hungry.size) right(this.node);
    };
    tap(this.roleArr, wrong, { at: 'release' });
    for (const cake of this.cakeArr) drag(cake, child, eats(cake), { miss: wrongTap });
    drag(this.cakeTitle, child, eats(this.cakeTitle), { tap: nothing, miss: nothing });
  }
}
