import { moveTo, scaleTo, together, turnTo } from '../../engine/actions.ts';
import { CoatSearch } from './CoatSearch.ts';

/** From the moon one may bring home only moon stones. */
export class LevelPell13_25 extends CoatSearch {
  protected override found() {
    super.found();
    // Light enough now, it is off to the earth.
    const [rocket] = this.others;
    rocket.run(together(turnTo(0.3, -55), moveTo(1.4, -215, 185), scaleTo(1.4, 0.35)));
  }
}
