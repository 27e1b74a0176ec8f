import {
  between,
  display,
  drag,
  dragDecoy,
  findCompanion,
  goHome,
  gripTogether,
  level,
  loose,
  Node,
  onto,
  pan,
  right,
  whollyInArea,
} from '../../level/words.ts';

/** Two holes cost twice as much as one: so make one of them, with fire or with scissors. */
export class LevelSorrel5_134 extends level({
  mainLayer: Node,
  girl: Node,
  skirtCheckNode: Node,
  magnifier: Node,
  pen: Node,
  sewing: Node,
  lighter: Node,
  scissors: Node,
}) {
  openTouch() {
    const { girl, magnifier, lighter, scissors } = this;
    const skirt = onto(this.skirtCheckNode);
    // One finger on her moves the shop, two move her.
    pan(this.mainLayer, { fingers: 1, within: between({ xMin: 0, xMax: 360 }) });
    loose(girl, { fingers: 2, shared: true, within: whollyInArea() });
    // Next to a finger on her, another one may mean the magnifier.
    girl.asksForTwo = false;
    dragDecoy(magnifier, this.pen, this.sewing);
    drag(lighter, skirt, () => {
      goHome(lighter, 0);
      display(girl, 'girl2');
      right(girl);
    });
    drag(scissors, skirt, () => {
      scissors.active = false;
      display(girl, 'girl3');
      right(girl);
    });
    const find = () => findCompanion('LevelCase4_ClickSisterAndMagnifyingGlass');
    gripTogether([girl, magnifier], find, { shared: true, secret: true });
  }
}
