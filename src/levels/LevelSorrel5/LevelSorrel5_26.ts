import { KeyInPocket } from './KeyInPocket.ts';

/** Her brother has hidden the key of the piano room. */
export class LevelSorrel5_26 extends KeyInPocket {}
