import { moveBy } from '../../engine/actions.ts';
import { animate, display, drag, dragDecoy, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** It rains into the pit, and wood floats. */
export class LevelSorrel17_124 extends level({
  cloud: Node,
  ground: Node,
  man: Node,
  rain: Node,
  shaft: Node,
  stone: Node,
  water: Node,
  wood: Node,
}) {
  openTouch() {
    const { man, water, wood } = this;
    animate(this.rain, ['rain1', 'rain2', 'rain3'], 0.45, { wrapMode: 'loop' });
    press([this.ground, man], wrong);
    dragDecoy(this.cloud, this.stone);
    drag(wood, onto(man, this.shaft), () => {
      display(man, 'afloat');
      wood.moveTo(man.x, man.y - 95);
      right(man, 2);
      for (const node of [man, water, wood]) node.run(moveBy(1.3, 0, 328));
      this.after(1.3, () => {
        this.rain.active = false;
        display(this.cloud, 'relieved');
      });
    });
  }
}
