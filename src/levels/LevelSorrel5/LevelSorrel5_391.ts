import { PocketSearch } from './PocketSearch.ts';

/** He has made them vanish too well. */
export class LevelSorrel5_391 extends PocketSearch {}
