import { moveTo, scaleTo, sequence, together, turnTo, wait } from '../../engine/actions.ts';
import { vanishInto } from '../../level/words.ts';
import { CoatSearch } from './CoatSearch.ts';

/** From the moon one may bring home only moon stones. */
export class LevelPell13_25 extends CoatSearch {
  protected override found() {
    super.found();
    // Light enough now, it takes her to the earth.
    const [rocket] = this.others;
    vanishInto(this.girl, rocket, 0.5);
    const fly = together(turnTo(0.3, -55), moveTo(1.2, -215, 185), scaleTo(1.2, 0.35));
    rocket.run(sequence(wait(0.5), fly));
  }
}
