import { CoatSearch } from './CoatSearch.ts';

/** The gate at the station has beeped four times. */
export class LevelPell13_21 extends CoatSearch {}
