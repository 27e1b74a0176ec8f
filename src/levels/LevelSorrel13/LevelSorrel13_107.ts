import { moveTo, wobble } from '../../engine/actions.ts';
import {
  between,
  display,
  knock,
  level,
  Node,
  nothing,
  right,
  rub,
  shake,
  tapDecoy,
  whilePlaying,
  wield,
  wrong,
} from '../../level/words.ts';

/** Nobody reaches the peaches, but the tree can be shaken: with every knock or jerk they hang lower. */
export class LevelSorrel13_107 extends level({ checkNode: Node, boy: Node, tree: Node, peachArr: [Node] }) {
  openTouch() {
    const { checkNode, boy, tree, peachArr } = this;
    const tremble = () => {
      if (!tree.running()) for (const thing of [tree, ...peachArr]) thing.run(wobble(0.3, thing === tree ? 1.5 : 16));
    };
    const heights = peachArr.map(peach => peach.y);
    const sag = (taps: number) => {
      for (const [i, peach] of peachArr.entries()) peach.y = heights[i] - 7 * taps;
    };
    const fall = () => {
      for (const peach of peachArr) peach.run(moveTo(0.4, peach.x, -225));
      this.after(0.4, () => {
        peachArr[0].active = false;
        display(boy, 'happy');
      });
      right(tree);
    };
    tapDecoy(tree);
    // His cloud won't carry him up there, however one lifts him.
    wield(boy, nothing, { along: 'y', within: between({ yMin: -180, yMax: -140 }), miss: wrong });
    // It takes one finger that goes to and fro, not one pull at each peach.
    const shaken = { lasting: false, start: tremble, moved: tremble, counted: sag, tap: nothing };
    const rest = whilePlaying(() => sag(0));
    for (const part of [tree, checkNode]) rub(part, 4, fall, { ...shaken, release: rest });
    knock(checkNode, 7, fall, { counted: sag });
    shake(fall);
  }
}
