import { display, dragDecoy, level, Node, press, right, wipe, wrong } from '../../level/words.ts';

/** Without money there is no dancing: it only has to go off his hoodie. */
export class LevelSorrel16_1 extends level({
  axe: Node,
  paint: Node,
  scissors: Node,
  stone: Node,
  role: Node,
  text: Node,
  moneyCheckNode: Node,
}) {
  openTouch() {
    const { role, text, moneyCheckNode } = this;
    dragDecoy(this.axe, this.paint, this.scissors, this.stone);
    press(role, wrong);
    wipe(
      text,
      () => {
        display(role, 'broke');
        right(role);
      },
      { by: moneyCheckNode },
    );
  }
}
