import { PocketSearch } from './PocketSearch.ts';

/** She has the fare, if she only knew where. */
export class LevelSorrel5_390 extends PocketSearch {}
