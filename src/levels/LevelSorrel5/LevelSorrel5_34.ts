import {
  between,
  display,
  displayFor,
  drag,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  overlap,
  pan,
  press,
  puzzled,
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
    press(girl, inTurn(puzzled, frown));
    wield([this.clothe1, this.clothe2, this.clothe3], nothing, {
      miss(event) {
        if (overlap(event.current, girl)) frown();
        wrong(event);
      },
    });
    drag(clothe4, onto(girl), () => {
      clothe4.active = false;
      display(girl, 'girl3');
      right(girl);
    });
  }
}
