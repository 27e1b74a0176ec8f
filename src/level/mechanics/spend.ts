import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { type Act, inTurn, wrong } from './acts.ts';
import { Choice } from './choice.ts';
import { drag, inSight } from './drag.ts';
import { outOf } from './goals.ts';
import { overlap, reached } from './overlap.ts';
import { tap } from './tap.ts';

interface Bargain {
  /** What lies on one of the goods, … */
  covers: Node[];
  good: Node;
  /** … which costs so much less without each of them. */
  less: number;
}

const tagOf = (good: Node) => good.getBelow(Label)!;
const priceOf = (good: Node) => Number.parseInt(tagOf(good).text, 10);

/** Goods to choose from, each with a tick and a price tag. Whoever pays at the till has to spend exactly so much. */
export function spend(budget: number, goods: Node[], till: Node, { covers, good, less }: Bargain, paid: Act) {
  const basket = new Choice(goods);
  const fullPrice = priceOf(good);
  const ask = () => {
    const away = covers.filter(cover => !overlap(cover, good));
    tagOf(good).text = `${fullPrice - less * away.length}元`;
  };
  const pay: Act = event => {
    const sum = goods.filter(each => basket.has(each)).reduce((total, each) => total + priceOf(each), 0);
    if (sum === budget) paid(event);
    else wrong(event);
  };
  for (const each of goods) tap(each, basket.toggle);
  tap(till, pay);
  for (const cover of covers)
    drag(cover, outOf(good), ask, {
      ...inSight,
      // A tap on what covers one of the goods is meant for that.
      tap: () => {
        const covered = reached(cover, goods);
        if (covered) basket.flip(covered);
      },
      miss: inTurn(ask, wrong),
    });
}
