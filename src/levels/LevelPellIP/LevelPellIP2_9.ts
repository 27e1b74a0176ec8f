import { LevelPellIP1_9 } from './LevelPellIP1_9.ts';

/** Somebody squirts at the cat, from behind. */
export class LevelPellIP2_9 extends LevelPellIP1_9 {
  protected override readonly seat = { x: 155, y: -110 };
}
