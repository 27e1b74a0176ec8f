import { CoatSearch } from './CoatSearch.ts';

/** The strongest magnet of the laboratory is about to be switched on. */
export class LevelPell13_24 extends CoatSearch {}
