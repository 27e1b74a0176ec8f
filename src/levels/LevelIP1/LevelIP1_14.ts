import { Cage } from './Cage.ts';

export class LevelIP1_14 extends Cage {}
