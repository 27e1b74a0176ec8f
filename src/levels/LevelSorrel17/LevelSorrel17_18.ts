import {
  display,
  drag,
  goHome,
  halfRight,
  inSight,
  level,
  Node,
  onto,
  right,
  tap,
  touching,
  wrong,
} from '../../level/words.ts';

/** The cock crows at sunrise, so somebody has to lift the sun over the wall. */
export class LevelSorrel17_18 extends level({
  checkNode: Node,
  efficacy: Node,
  rooster: Node,
  sky: Node,
  sun: Node,
  sunNode: Node,
  wall1: Node,
  wall2: Node,
}) {
  openTouch() {
    const { sunNode, wall1 } = this;
    tap([this.rooster, this.wall2], wrong, { at: 'release' });
    drag(sunNode, onto(this.checkNode), () => {
      sunNode.moveTo(121, 220);
      goHome(wall1);
      display(this.sun, 'awake');
      display(this.sky, 'day');
      display(this.rooster, 'crowing');
      this.efficacy.active = true;
      right(this.rooster);
    });
    drag(wall1, touching(wall1, sunNode), () => goHome(wall1), {
      ...inSight,
      back: 'never',
      miss: halfRight,
    });
  }
}
