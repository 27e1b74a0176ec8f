import { BothAtOnce } from './BothAtOnce.ts';

export class LevelIP1_13 extends BothAtOnce {}
