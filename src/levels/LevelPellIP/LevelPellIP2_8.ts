import { LevelPellIP1_8 } from './LevelPellIP1_8.ts';

/** The cat's scarf grows shorter, and its thread leads out of the picture. */
export class LevelPellIP2_8 extends LevelPellIP1_8 {}
