import { display, goTo, level, Node, right, spend } from '../../level/words.ts';

/** Exactly ten yuan: the bread is dear, the plate below it is cheap. */
export class LevelPell8_86 extends level({ shop: Node, goods: Node, button: Node, bread: Node }) {
  openTouch() {
    const goods = [...this.goods.children];
    spend(10, goods, this.button, { covers: [this.bread], good: goods[0], less: 8 }, event => {
      display(this.shop, 'shop_2');
      // Nobody bought it, so it lies on the shelf again.
      goTo(this.bread, { x: 18, y: 122 });
      right(event, 2);
    });
  }
}
