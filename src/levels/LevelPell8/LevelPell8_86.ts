import { display, goTo, level, Node, overlap, right, spend } from '../../level/words.ts';

/** Exactly ten yuan: the bread is dear, the plate below it is cheap. */
export class LevelPell8_86 extends level({ shop: Node, goods: Node, button: Node, bread: Node }) {
  openTouch() {
    const goods = [...this.goods.children];
    spend(10, goods, this.button, { covers: [this.bread], good: goods[0], less: 8 }, event => {
      display(this.shop, 'shop_2');
      // If nobody bought it, it lies on the shelf again.
      if (!overlap(this.bread, goods[0])) goTo(this.bread, { x: 18, y: 122 });
      right(event, 2);
    });
  }
}
