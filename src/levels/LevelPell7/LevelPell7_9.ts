import { Alarm, decoy, display, inTurn, knock, right, tap, wrong } from '../../level/words.ts';
import { WaterFight } from './WaterFight.ts';

/** The enemy carries his own downpour on his head; it only has to be knocked over. */
export class LevelPell7_9 extends WaterFight {
  openTouch() {
    super.openTouch();
    decoy(this.tankMin);
    const { tankMax } = this;
    // The bucket goes on swaying after too few taps: so one sees that it is loose.
    const calm = new Alarm();
    const sway = () => {
      calm.stop();
      display(tankMax, 'sways');
    };
    tap(tankMax, sway);
    const steady = inTurn(() => calm.set(0.8, () => display(tankMax, 'tank1')), wrong);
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
