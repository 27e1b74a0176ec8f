import {
  Alarm,
  decoy,
  display,
  inTurn,
  knock,
  level,
  Node,
  nothing,
  right,
  swipe,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';
import { WaterFight } from './WaterFight.ts';

/** The enemy carries his own downpour on his head; it only has to be knocked over. */
export class LevelPell7_9 extends level({ bucket: Node }, WaterFight) {
  openTouch() {
    super.openTouch();
    decoy(this.tankMin);
    const { bucket, tankMax } = this;
    const spill = (event: TouchEvent) => {
      display(tankMax, 'tank2');
      display(this.tankMin, 'cheers');
      right(event, 1.5);
    };
    // The bucket goes on swaying after too few taps: so one sees that it is loose.
    const calm = new Alarm();
    const sway = () => {
      calm.stop();
      display(tankMax, 'sways');
    };
    tap([tankMax, bucket], sway);
    const steady = inTurn(() => calm.set(0.8, () => display(tankMax, 'tank1')), wrong);
    knock([tankMax, bucket], 3, spill, { pause: steady });
    // Or one pushes the bucket itself.
    swipe(bucket, ['left', 'right', 'down', 'up'], spill, { tap: nothing });
  }
}
