import {
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  nothing,
  onto,
  right,
  settle,
  solved,
  tap,
  tapDecoy,
  vanishInto,
  wrong,
  zoom,
} from '../../level/words.ts';

/** A black hole swallows whatever falls into it, once two fingers have made it large enough. */
export class LevelSorrel17_59 extends level({
  fridge: Node,
  hole: Node,
  rope: Node,
  scissors: Node,
  checkNode: Node,
  ufo: Node,
}) {
  openTouch() {
    const { fridge, hole, rope, scissors, checkNode } = this;
    settle(fridge);
    zoom(hole, { by: checkNode, least: 0.3, fingers: 2 });
    tapDecoy(checkNode);
    tap([fridge, rope, this.ufo], wrong, { at: 'release' });
    const cut = () => {
      const isWide = () => hole.scale >= 0.6;
      if (isWide()) solved();
      scissors.state.isNotMove = true;
      display(rope, 'cut');
      goTo(fridge, { x: 0, y: -74 });
      this.after(0.4, () => (isWide() ? this.swallow() : this.hangAgain()));
    };
    drag(scissors, onto(rope), cut, { miss: nothing });
  }

  private swallow() {
    display(this.hole, 'full');
    vanishInto(this.fridge, this.hole, 0.4);
    goHome(this.scissors, 0.1);
    right(this.hole);
  }

  private hangAgain() {
    const { fridge, rope, scissors } = this;
    scissors.state.isNotMove = false;
    goHome(scissors, 0.1);
    goHome(fridge, 0);
    display(rope, 'rope');
    wrong(fridge);
  }
}
