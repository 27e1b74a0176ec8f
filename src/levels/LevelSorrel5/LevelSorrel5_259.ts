import {
  between,
  decoy,
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  pan,
  right,
  spread,
  swipe,
} from '../../level/words.ts';

/** Both of these are for the winter. The rail goes on to the left, and what hangs there is for the sun. */
export class LevelSorrel5_259 extends level({
  mainLayer: Node,
  girl: Node,
  clothes1: Node,
  clothes2: Node,
  clothes3: Node,
  curtain: Node,
}) {
  openTouch() {
    const { mainLayer, girl, clothes3, curtain } = this;
    pan(mainLayer, { within: between({ xMin: 0, xMax: 345 }) });
    dragDecoy(this.clothes1, this.clothes2);
    decoy(girl);
    drag(clothes3, onto(girl), () => {
      goTo(mainLayer, { x: 0, y: 0 }, 0);
      clothes3.active = false;
      display(girl, 'girl2');
      right(girl);
    });
    // Two fingers part the slats of the blind, and then it stays down.
    let isParted = false;
    swipe(curtain, 'up', () => isParted || display(curtain, 'curtain2'), { distance: 120 });
    spread(curtain, () => {
      isParted = true;
      display(curtain, 'curtain3');
    });
  }
}
