import { display, goTo, level, Node, overlap, right, spend } from '../../level/words.ts';

/** No prices add up to ten yuan, until some of the three candies stay here. */
export class LevelPell8_88 extends level({ stall: Node, goods: Node, button: Node, candy_1: Node, candy_2: Node }) {
  openTouch() {
    const goods = [...this.goods.children];
    const covers = [this.candy_1, this.candy_2];
    spend(10, goods, this.button, { covers, good: goods[2], less: 1 }, event => {
      display(this.stall, 'stall_2');
      // What nobody bought lies on the cloth again.
      const left = covers.filter(candy => !overlap(candy, goods[2]));
      for (const [index, candy] of left.entries()) goTo(candy, { x: -25, y: 50 - 90 * index });
      right(event, 2);
    });
  }
}
