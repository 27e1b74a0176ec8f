import { Cliff } from '../LevelIP1/Cliff.ts';

export class LevelIP2_11 extends Cliff {}
