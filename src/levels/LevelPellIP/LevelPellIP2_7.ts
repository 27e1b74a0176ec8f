import { LevelPellIP1_7 } from './LevelPellIP1_7.ts';

/** What the cat fears hums, and a carton lies over it. */
export class LevelPellIP2_7 extends LevelPellIP1_7 {}
