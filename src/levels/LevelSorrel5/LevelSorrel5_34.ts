import {
  between,
  cross,
  display,
  displayFor,
  drag,
  goHome,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  overlap,
  pan,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** What hangs here fits a dog, a doll and a baby. Her own suit hangs beyond the right edge. */
export class LevelSorrel5_34 extends level({
  mainLayer: Node,
  girl: Node,
  clothe1: Node,
  clothe2: Node,
  clothe3: Node,
  clothe4: Node,
}) {
  openTouch() {
    const { girl, clothe4 } = this;
    const frown = () => displayFor(0.7, girl, 'girl2');
    pan(this.mainLayer, { within: between({ xMin: -260, xMax: 0 }) });
    wield([this.clothe1, this.clothe2, this.clothe3], nothing, {
      miss(event) {
        if (overlap(event.current, girl)) frown();
        wrong(event);
      },
    });
    const dress = () => {
      clothe4.active = false;
      display(girl, 'girl3');
      goHome(girl);
      right(girl);
    };
    // Where is it? Whoever points at it has found it, and she may as well run there.
    drag(clothe4, onto(girl), dress, { tap: dress });
    const sulk = inTurn(cross, frown);
    drag(girl, onto(clothe4), dress, { tap: sulk, miss: sulk });
  }
}
