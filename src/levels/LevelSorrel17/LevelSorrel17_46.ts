import { HoldOut } from './HoldOut.ts';

/** A swallow has to find its way between the pillars of a cave. */
export class LevelSorrel17_46 extends HoldOut {
  lift = 45;
  fall = 90;
}
