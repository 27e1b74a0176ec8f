import { decoy, display, knock, right } from '../../level/words/pell.ts';
import { WaterFight } from './WaterFight.ts';

/** The enemy carries his own downpour on his head; it only has to be knocked over. */
export class LevelPell7_9 extends WaterFight {
  openTouch() {
    super.openTouch();
    decoy(this.tankMin);
    knock(this.tankMax, 3, event => {
      display(this.tankMax, 'tank2');
      display(this.tankMin, 'cheers');
      right(event, 1.5);
    });
  }
}
