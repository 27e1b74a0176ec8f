import { CoatSearch } from './CoatSearch.ts';

/** The dragon at the castle gate lets nobody in with treasures that he has not seen. */
export class LevelPell13_23 extends CoatSearch {}
