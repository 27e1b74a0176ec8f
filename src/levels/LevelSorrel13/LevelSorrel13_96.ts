import { fadeOut, moveBy, together } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { type Act, click, display, level, listen, Node, OneFinger, right, wrong } from '../../level/words.ts';

/** The rooster isn't fat, he only wears too many feathers: each stroke takes one. */
export class LevelSorrel13_96 extends level({
  chicken1: Node,
  chicken2: Node,
  feather1: Node,
  feather2: Node,
  feather3: Node,
  feather4: Node,
  feather5: Node,
}) {
  openTouch() {
    const left = [this.feather1, this.feather2, this.feather3, this.feather5, this.feather4];
    let isSpent = false;
    const stroke: Act = event => {
      if (isSpent || distance(event.touch.location, event.touch.start) <= 120) return;
      isSpent = true;
      left.shift()!.run(together(moveBy(1, 0, -300), fadeOut(1.3)));
      if (!left.length) this.isSlim();
    };
    const start = () => {
      isSpent = false;
      click();
    };
    const release: Act = event => event.touch.isTap && wrong(event);
    const plucking = new OneFinger().only({ start, move: stroke, release });
    for (const part of [this.chicken1, this.chicken2]) listen(part, plucking);
  }

  private isSlim() {
    const { chicken1, chicken2 } = this;
    display(chicken1, 'slim');
    display(chicken2, 'proud');
    right(chicken1, 2);
  }
}
