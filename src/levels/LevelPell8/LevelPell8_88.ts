import { display, level, Node, right, spend } from '../../level/words.ts';

/** No prices add up to ten yuan, until some of the three candies stay here. */
export class LevelPell8_88 extends level({ stall: Node, goods: Node, button: Node, candy_1: Node, candy_2: Node }) {
  openTouch() {
    const goods = [...this.goods.children];
    const covers = [this.candy_1, this.candy_2];
    spend(10, goods, this.button, { covers, good: goods[2], less: 1 }, event => {
      display(this.stall, 'stall_2');
      right(event, 2);
    });
  }
}
