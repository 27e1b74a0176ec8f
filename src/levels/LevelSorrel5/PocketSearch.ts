import { holds } from '../../engine/geometry.ts';
import { decoy, display, goTo, lens, level, listen, Node, right, shows } from '../../level/words.ts';

/** Through a window one sees what somebody carries in pockets and bags. Whatever it frames goes to its place below. */
export class PocketSearch extends level({
  frame: Node,
  girl: Node,
  mask: Node,
  search: Node,
  point: Node,
  moneyArr: [Node],
}) {
  openTouch() {
    const { frame, girl, search, point } = this;
    const hidden = new Set(this.moneyArr);
    const places = [...frame.children];
    const take = (isFound: (thing: Node) => boolean) => {
      for (const thing of hidden) {
        if (!isFound(thing)) continue;
        hidden.delete(thing);
        frame.adopt(thing);
        goTo(thing, places.shift()!, 0.12);
        if (hidden.size) continue;
        display(girl, 'glad');
        right(frame, 2);
      }
    };
    decoy(frame, girl);
    const look = () => take(thing => shows(point, thing));
    lens(search, this.mask, { glass: point, square: true, fingers: 1, moved: look });
    // Who stops there has seen it, also at the edge of the window.
    listen(search, { release: () => take(thing => holds(point.worldBox, thing.worldPoint())) });
  }
}
