import {
  type Act,
  almost,
  goTo,
  inSight,
  isSeen,
  isUpon,
  level,
  listen,
  loose,
  Node,
  right,
  stretchTo,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Who dances with whom? Their clothes tell, once the dinosaur no longer stands before the third one. */
export class LevelPell12_136 extends level({ goods: Node, brand: Node, monster: Node }) {
  openTouch() {
    const women = this.goods.children;
    const men = this.brand.children;
    const [first, second, third] = men;
    const partners = [third, first, second];
    const chosen = new Map<Node, Node>();
    loose(this.monster, inSight);

    const judge = (event: TouchEvent) => {
      const paired = women.every((woman, index) => chosen.get(woman) === partners[index]);
      if (paired && isSeen(third, this.monster)) {
        goTo(this.monster, { x: -10, y: -266 });
        return right(event);
      }
      // All that is wrong is what stands in the way.
      (paired ? almost(this.monster) : wrong)(event);
      chosen.clear();
      for (const woman of women) woman.children[0].active = false;
    };

    const join = (event: TouchEvent, woman: Node, man?: Node) => {
      woman.children[0].active = !!man;
      if (man) chosen.set(woman, man);
      else chosen.delete(woman);
      if (chosen.size === women.length) judge(event);
    };

    const drawFrom = (dancer: Node, release: Act) => {
      const [line] = dancer.children;
      const move = ({ touch }: TouchEvent) => {
        stretchTo(line, dancer.localPoint(touch.location));
        line.active = line.width > 50;
      };
      listen(dancer, { move, release });
    };
    const under = (event: TouchEvent, dancers: readonly Node[]) => dancers.find(each => isUpon(event.touch, each));
    for (const woman of women) drawFrom(woman, event => join(event, woman, under(event, men)));
    // Who begins with him means the same: then it becomes her line.
    for (const man of men)
      drawFrom(man, event => {
        man.children[0].active = false;
        const woman = under(event, women);
        if (!woman) return;
        stretchTo(woman.children[0], woman.localPoint(event.touch.start));
        join(event, woman, man);
      });
  }
}
