import { decoy, display, goTo, lens, level, Node, right, shows } from '../../level/words.ts';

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
    const look = () => {
      for (const thing of hidden) {
        if (!shows(point, thing)) continue;
        hidden.delete(thing);
        frame.adopt(thing);
        goTo(thing, places.shift()!, 0.12);
        if (hidden.size) continue;
        display(girl, 'glad');
        right(frame, 2);
      }
    };
    decoy(frame, girl);
    lens(search, this.mask, { glass: point, square: true, fingers: 1, moved: look });
  }
}
