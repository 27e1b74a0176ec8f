import { LevelPellIP1_6 } from './LevelPellIP1_6.ts';

/** The cats have wrapped up a cheese for whom they like best. */
export class LevelPellIP2_6 extends LevelPellIP1_6 {}
