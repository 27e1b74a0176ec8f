import { BothAtOnce } from '../LevelIP1/BothAtOnce.ts';

export class LevelIP2_13 extends BothAtOnce {}
