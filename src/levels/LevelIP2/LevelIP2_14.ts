import { Cage } from '../LevelIP1/Cage.ts';

export class LevelIP2_14 extends Cage {}
