import {
  display,
  drag,
  goHome,
  goTo,
  inSight,
  level,
  loose,
  Node,
  onto,
  press,
  right,
  wrong,
} from '../../level/words.ts';

/** The monster won't stop singing, but below the washing lie her headphones. */
export class LevelSorrel7_122 extends level({
  cloth: Node,
  clothes: Node,
  figure: Node,
  girl: Node,
  headset: Node,
  bubble: Node,
  headCheckNode: Node,
}) {
  openTouch() {
    const { cloth, clothes, figure, girl, headset, bubble, headCheckNode } = this;
    const floor = { x: clothes.x, y: clothes.y };
    press([figure, girl], wrong);
    loose(clothes, inSight);
    // Too heavy for one finger, and she would hear him through it.
    drag(cloth, onto(girl), () => goHome(cloth, 0.12), { fingers: 2, back: 'never', ...inSight });
    drag(headset, onto(girl), () => {
      goTo(headset, headCheckNode, 0);
      // Also where the washing had landed on her.
      goTo(clothes, floor, 0.12);
      bubble.active = false;
      display(girl, 'relieved');
      right(headset);
    });
  }
}
