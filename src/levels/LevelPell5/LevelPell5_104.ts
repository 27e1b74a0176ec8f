import type { Point } from '../../engine/geometry.ts';
import {
  type Act,
  isOn,
  level,
  listen,
  Node,
  nothing,
  OneFinger,
  right,
  stretchTo,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

const touched = (nodes: Node[], event: TouchEvent) => nodes.find(node => isOn(event, node));

/** Each thing gets a line to its brand. What hangs over the shops are only their names; "brand" stands in the prompt. */
export class LevelPell5_104 extends level({
  all: Node,
  goods: Node,
  brand: Node,
  collider: Node,
}) {
  openTouch() {
    const { all, collider, brand } = this;
    const goods = this.goods.children;
    const ends = [collider, ...brand.children];
    /** Where the lines end. */
    const joined = new Map<Node, Node>();
    const judge: Act = event => {
      if (joined.size < goods.length) return;
      if ([...joined.values()].every(end => end === collider)) return right(event);
      joined.clear();
      for (const { children } of goods) children[0].active = false;
      wrong(event);
    };
    const stretch = (item: Node, to: Point) => {
      const [line] = item.children;
      stretchTo(line, item.localPoint(to));
      line.active = line.width > 50;
    };
    const join = (event: TouchEvent, item: Node, end?: Node) => {
      if (end) joined.set(item, end);
      else joined.delete(item);
      item.children[0].active = end !== undefined;
      judge(event);
    };
    const guard = new OneFinger();
    for (const item of goods) {
      const move: Act = ({ touch }) => stretch(item, touch.location);
      const release: Act = event => join(event, item, touched(ends, event));
      listen(item, guard.only({ move, release }));
    }
    // Whoever joins the two words means all three things.
    const joinWords = (event: TouchEvent) => {
      for (const item of goods) {
        stretch(item, collider.worldPoint());
        item.children[0].active = true;
        joined.set(item, collider);
      }
      judge(event);
    };
    listen(all, guard.only({ move: nothing, release: event => isOn(event, collider) && joinWords(event) }));
    // The other way round, the line is there when the finger has come to a thing.
    for (const end of ends) {
      const release: Act = event => {
        if (end === collider && isOn(event, all)) return joinWords(event);
        const item = touched(goods, event);
        if (!item) return;
        stretch(item, event.touch.start);
        join(event, item, end);
      };
      listen(end, guard.only({ move: nothing, release }));
    }
  }
}
