import { blink, call, hide, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  Node,
  onto,
  right,
  settle,
  settleAt,
  solved,
} from '../../level/words.ts';

/** Three of a kind in a row vanish: he trades places with the third of the triplets, or the other two step down to her. */
export class LevelPell5_166 extends level({ machine: Node, role_1: Node, role: Node, free: [Node] }) {
  openTouch() {
    const { machine, role_1, role, free } = this;
    const places = [role_1, ...role.children, ...free];
    const home = (one: Node) => one.state.startPos!;
    settle(...free);
    dragDecoy(machine);

    /** Whether the triplets stand in a row once these two have traded places. */
    const linesUp = (one: Node, other: Node) => {
      const after = role.children.map(girl => (girl === one ? other : girl === other ? one : girl));
      return after.every(place => home(place).y === home(after[0]).y);
    };
    const trade = (one: Node, other: Node) => {
      const isRow = linesUp(one, other);
      const [from, to] = [home(one), home(other)];
      settleAt(one, to);
      settleAt(other, from);
      for (const each of [one, other]) goHome(each, 0);
      if (isRow) this.clearRow();
    };
    const goal = (one: Node) => {
      const other = onto(...places)(one);
      return other && (free.includes(other) || linesUp(one, other)) && other;
    };
    for (const one of [role_1, ...role.children]) drag(one, goal, (_, other) => trade(one, other));
  }

  private clearRow() {
    const { role_1, role } = this;
    solved();
    role.run(sequence(blink(1, 2), hide()));
    const arrive = call(() => {
      display(role_1, 'paid');
      right(role_1, 1.2);
    });
    role_1.run(sequence(wait(1), moveTo(1, -36, 166), arrive));
  }
}
