import { CoatSearch } from './CoatSearch.ts';

/** The machine at the hospital minds everything that shines. */
export class LevelPell13_22 extends CoatSearch {}
