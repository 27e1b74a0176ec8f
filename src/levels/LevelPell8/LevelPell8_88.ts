import { display, level, Node, right, spend } from '../../level/words.ts';

/** No prices add up to ten yuan, until one of the three candies stays here. */
export class LevelPell8_88 extends level({ stall: Node, goods: Node, button: Node, candy_2: Node }) {
  openTouch() {
    const goods = [...this.goods.children];
    spend(10, goods, this.button, { cover: this.candy_2, good: goods[2], price: 2 }, event => {
      display(this.stall, 'stall_2');
      right(event, 2);
    });
  }
}
