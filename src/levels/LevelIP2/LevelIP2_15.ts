import { LevelIP1_15 } from '../LevelIP1/LevelIP1_15.ts';

/** To the party in the tent he comes in a white sheet. */
export class LevelIP2_15 extends LevelIP1_15 {}
