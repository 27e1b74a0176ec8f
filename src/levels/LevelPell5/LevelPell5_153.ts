import { distance } from '../../engine/geometry.ts';
import {
  type Act,
  display,
  dragDecoy,
  level,
  listen,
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
    const [word] = lantern.children;
    wipe(word, treat, { by: lantern });
    // Who pulls at the lantern takes the word down at once.
    const takeDown: Act = event => {
      if (distance(event.touch.start, event.touch.location) < 80) return;
      vanish(word);
      treat(event);
    };
    listen(lantern, { cancel: takeDown });
  }
}
