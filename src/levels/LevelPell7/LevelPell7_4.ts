import { drag, goHome, goTo, level, Node, overlap, settleAt, trade, unlisten, wrong } from '../../level/words.ts';
import { WaterFight } from './WaterFight.ts';

/** Nobody said whose tank is whose, only which side is whose: so the tanks change places, or the sides do. */
export class LevelPell7_4 extends level({ sides: [Node] }, WaterFight) {
  openTouch() {
    super.openTouch();
    const { sides, tankMax, tankMin } = this;
    const meet = () => !this.condition && overlap(tankMax, tankMin);
    const moved = () => {
      this.canBtn = false;
    };
    const miss: typeof wrong = event => {
      this.canBtn = true;
      if (!this.condition) wrong(event);
    };
    drag([tankMax, tankMin], meet, () => this.swap(), { moved, miss });
    trade(sides, () => this.settleSides());
  }

  private swap() {
    const { tankMax, tankMin } = this;
    const places = [tankMin, tankMax].map(tank => tank.state.startPos!);
    [tankMax, tankMin].forEach((tank, index) => {
      settleAt(tank, places[index]);
      goTo(tank, places[index]);
    });
    tankMax.scaleX = -1;
    tankMin.scale = 0.8;
    this.canBtn = true;
    this.settleSides();
  }

  /** Now the large tank is ours, and so it stays. */
  private settleSides() {
    this.condition = true;
    for (const side of this.sides) {
      unlisten(side);
      // Another finger may still hold it.
      goHome(side);
    }
  }
}
