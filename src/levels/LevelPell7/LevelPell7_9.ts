import { decoy, display, knock, right } from '../../level/words.ts';
import { WaterFight } from './WaterFight.ts';

/** The enemy carries his own downpour on his head; it only has to be knocked over. */
export class LevelPell7_9 extends WaterFight {
  openTouch() {
    super.openTouch();
    decoy(this.tankMin);
    const { tankMax } = this;
    knock(
      tankMax,
      3,
      event => {
        display(tankMax, 'tank2');
        display(this.tankMin, 'cheers');
        right(event, 1.5);
      },
      // The bucket sways: so one sees that it is loose.
      { counted: taps => display(tankMax, taps ? 'sways' : 'tank1') },
    );
  }
}
