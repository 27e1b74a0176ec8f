import { PocketSearch } from './PocketSearch.ts';

/** Whoever puts them away looks for them. */
export class LevelSorrel5_392 extends PocketSearch {}
