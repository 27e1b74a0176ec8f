import {
  between,
  display,
  drag,
  dragDecoy,
  findCompanion,
  goHome,
  level,
  loose,
  Node,
  onto,
  pan,
  pressTogether,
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
    pan(this.mainLayer, { within: between({ xMin: 0, xMax: 360 }) });
    loose(girl, { fingers: 2, within: whollyInArea() });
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
    pressTogether([girl, magnifier], 0.03, () => findCompanion('LevelCase4_ClickSisterAndMagnifyingGlass'));
  }
}
