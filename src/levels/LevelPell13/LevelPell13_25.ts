import { call, moveTo, scaleTo, sequence, together, turnTo, wait } from '../../engine/actions.ts';
import { display } from '../../level/words.ts';
import { CoatSearch } from './CoatSearch.ts';

/** From the moon one may bring home only moon stones. */
export class LevelPell13_25 extends CoatSearch {
  protected override found() {
    super.found();
    // Light enough now, she gets in, and off they go to the earth.
    const [rocket] = this.others;
    const setOff = call(() => {
      display(rocket, 'boarded');
      rocket.run(together(turnTo(0.3, -90), moveTo(0.9, -10, 30), scaleTo(0.9, 1.4)));
    });
    this.girl.run(sequence(wait(0.4), together(moveTo(0.4, rocket.x, rocket.y), scaleTo(0.4, 0)), setOff));
  }
}
