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
    const things = [...goods, all];
    const ends = [collider, ...brand.children];
    /** Whoever begins or ends at the word "things" means all three. */
    const meantBy = (thing: Node) => (thing === all ? goods : [thing]);
    /** Where the lines end. */
    const joined = new Map<Node, Node>();
    const judge: Act = event => {
      if (joined.size < goods.length) return;
      if ([...joined.values()].every(end => end === collider)) return right(event);
      joined.clear();
      for (const { children } of goods) children[0].active = false;
      wrong(event);
    };
    const stretch = (thing: Node, to: Point) => {
      for (const item of meantBy(thing)) {
        const [line] = item.children;
        stretchTo(line, item.localPoint(to));
        line.active = line.width > 50;
      }
    };
    const join = (event: TouchEvent, thing: Node, end?: Node) => {
      for (const item of meantBy(thing)) {
        if (end) joined.set(item, end);
        else joined.delete(item);
        item.children[0].active = end !== undefined;
      }
      judge(event);
    };
    const guard = new OneFinger();
    for (const thing of things) {
      const move: Act = ({ touch }) => stretch(thing, touch.location);
      const release: Act = event => join(event, thing, touched(ends, event));
      listen(thing, guard.only({ move, release }));
    }
    // The other way round, the line is there when the finger has come to a thing.
    for (const end of ends) {
      const release: Act = event => {
        const thing = touched(things, event);
        if (!thing) return;
        stretch(thing, event.touch.start);
        join(event, thing, end);
      };
      listen(end, guard.only({ move: nothing, release }));
    }
  }
}
