import { turnTo } from '../../engine/actions.ts';
import { between, display, drag, dragDecoy, halfRight, level, Node, press, right, wrong } from '../../level/words.ts';

/** Both weigh the same, so the seesaw goes up where somebody sits nearer to its middle. */
export class LevelSorrel17_314 extends level({
  seesaw1: Node,
  seesaw2: Node,
  boy: Node,
  girl: Node,
  elephant: Node,
  stone: Node,
}) {
  openTouch() {
    const { seesaw1, seesaw2, boy, girl } = this;
    dragDecoy(this.stone, this.elephant);
    press([boy, seesaw1, seesaw2], wrong);
    drag(
      girl,
      () => girl.x <= 78,
      event => {
        seesaw1.run(turnTo(0.2, -20));
        display(boy, 'winner');
        display(girl, 'aloft');
        right(event);
      },
      {
        along: 'x',
        within: between({ xMin: 57, xMax: 168 }),
        back: 'never',
        // A little nearer is not near enough, but no mistake.
        miss: halfRight,
      },
    );
  }
}
