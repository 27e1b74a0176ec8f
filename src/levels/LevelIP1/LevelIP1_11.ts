import { Cliff } from './Cliff.ts';

export class LevelIP1_11 extends Cliff {}
