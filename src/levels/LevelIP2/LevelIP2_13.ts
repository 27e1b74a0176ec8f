import { LevelIP1_13 } from '../LevelIP1/LevelIP1_13.ts';

/** Two sisters drift away, and grandfather has two hands. */
export class LevelIP2_13 extends LevelIP1_13 {}
