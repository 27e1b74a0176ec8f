import {
  type Act,
  isOn,
  level,
  listen,
  Node,
  OneFinger,
  right,
  type TouchEvent,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** Each thing gets a line to its brand. What hangs over the shops are only their names; "brand" stands in the prompt. */
export class LevelPell5_104 extends level({ goods: Node, brand: Node, collider: Node }) {
  openTouch() {
    const { collider, brand } = this;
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
    const guard = new OneFinger();
    for (const item of goods) {
      const [line] = item.children;
      const stretch = ({ touch }: TouchEvent) => {
        const { x, y } = item.localPoint(touch.location);
        const [right, up] = [x - line.x, y - line.y];
        line.width = Math.hypot(right, up);
        line.rotation = (-Math.atan2(up, right) * 180) / Math.PI;
        line.active = line.width > 50;
      };
      const join: Act = event => {
        const end = ends.find(end => isOn(event, end));
        if (end) joined.set(item, end);
        else joined.delete(item);
        line.active = end !== undefined;
        judge(event);
      };
      listen(item, guard.only({ move: whilePlaying(stretch), release: whilePlaying(join) }));
    }
  }
}
