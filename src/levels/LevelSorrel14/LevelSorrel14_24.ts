import {
  click,
  display,
  drag,
  inSight,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  right,
  vanishInto,
  wield,
} from '../../level/words.ts';

/** One by one they are never everything; but there is a word for that, and it fits in. */
export class LevelSorrel14_24 extends level({
  title1: Node,
  refrigerator: Node,
  axe: Node,
  bomb: Node,
  shoes: Node,
  watermelon: Node,
}) {
  openTouch() {
    const { title1, refrigerator } = this;
    const things = [this.axe, this.bomb, this.shoes, this.watermelon];
    const [inside] = refrigerator.children;
    wield(things, nothing, { ...inSight, back: 'never' });
    const pack = inTurn(click, event => {
      for (const thing of [title1, ...things]) vanishInto(thing, inside, 0.4);
      this.after(0.3, () => display(refrigerator, 'full'));
      right(event);
    });
    drag(title1, onto(refrigerator), pack, { tap: nothing, miss: nothing, back: 'never' });
  }
}
