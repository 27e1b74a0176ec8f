import { CoatSearch } from './CoatSearch.ts';

/** From the moon one may bring home only moon stones. */
export class LevelPell13_25 extends CoatSearch {}
