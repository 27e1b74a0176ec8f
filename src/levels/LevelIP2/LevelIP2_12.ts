import { LevelIP1_12 } from '../LevelIP1/LevelIP1_12.ts';

/** The prince has a carriage, and before its bush stands a hay cart. */
export class LevelIP2_12 extends LevelIP1_12 {}
