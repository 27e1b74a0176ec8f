import { PocketSearch } from './PocketSearch.ts';

/** Nobody has counted the passengers. */
export class LevelSorrel5_393 extends PocketSearch {}
