import { PocketSearch } from './PocketSearch.ts';

/** A careful captain keeps no two keys in one place. */
export class LevelSorrel5_394 extends PocketSearch {}
