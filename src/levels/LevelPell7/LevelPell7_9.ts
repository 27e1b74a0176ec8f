import { decoy, display, inTurn, knock, right, tap, wrong } from '../../level/words/pell.ts';
import { WaterFight } from './WaterFight.ts';

/** The enemy carries his own downpour on his head; it only has to be knocked over. */
export class LevelPell7_9 extends WaterFight {
  openTouch() {
    super.openTouch();
    decoy(this.tankMin);
    const { tankMax } = this;
    tap(tankMax, () => display(tankMax, 'sways'), { forEver: false });
    const steady = inTurn(() => display(tankMax, 'tank1'), wrong);
    knock(
      tankMax,
      3,
      event => {
        display(tankMax, 'tank2');
        display(this.tankMin, 'cheers');
        right(event, 1.5);
      },
      { pause: steady },
    );
  }
}
