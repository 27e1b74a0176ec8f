import {
  display,
  dragDecoy,
  level,
  Node,
  press,
  right,
  type TouchEvent,
  vanish,
  wipe,
  wrong,
} from '../../level/words.ts';

/** The lanterns say that nobody gets credit. Without their second word, everybody does. */
export class LevelPell5_153 extends level({ lanterns: Node, role: Node, landlord: Node, tools: Node }) {
  openTouch() {
    const { lanterns, role, landlord, tools } = this;
    const [, , bowl] = tools.children;
    dragDecoy(role, ...tools.children);
    press(landlord, wrong);
    const lantern = lanterns.children[1];
    const treat = (event: TouchEvent) => {
      vanish(bowl);
      display(role, 'eating');
      display(landlord, 'giving');
      right(event);
    };
    wipe(lantern.children[0], treat, { by: lantern });
  }
}
