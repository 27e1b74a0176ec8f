import { LevelIP1_11 } from '../LevelIP1/LevelIP1_11.ts';

/** Grandfather and grandmother read a board by the sea on which somebody has written. */
export class LevelIP2_11 extends LevelIP1_11 {}
