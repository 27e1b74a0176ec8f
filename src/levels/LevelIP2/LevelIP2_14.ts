import { LevelIP1_14 } from '../LevelIP1/LevelIP1_14.ts';

/** The key to the rabbit's cage hangs on a fox's tail. */
export class LevelIP2_14 extends LevelIP1_14 {
  /** This cage hangs: she jumps down, behind his back. */
  protected override readonly way = { x: 275, y: -85 };
}
