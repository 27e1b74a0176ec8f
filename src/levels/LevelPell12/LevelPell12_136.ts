import {
  inSight,
  isUpon,
  level,
  listen,
  loose,
  Node,
  overlap,
  right,
  stretchTo,
  type TouchEvent,
  whilePlaying,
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
      if (paired && !overlap(this.monster, third)) return right(event);
      wrong(event);
      chosen.clear();
      for (const woman of women) woman.children[0].active = false;
    };

    for (const woman of women) {
      const [line] = woman.children;
      const draw = ({ touch }: TouchEvent) => {
        stretchTo(line, woman.localPoint(touch.location));
        line.active = line.width > 50;
      };
      const release = (event: TouchEvent) => {
        const man = men.find(each => isUpon(event.touch, each));
        line.active = !!man;
        if (man) chosen.set(woman, man);
        else chosen.delete(woman);
        if (chosen.size === women.length) judge(event);
      };
      listen(woman, { move: whilePlaying(draw), release: whilePlaying(release) });
    }
  }
}
