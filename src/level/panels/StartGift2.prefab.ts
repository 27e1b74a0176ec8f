/*
 * Lays out StartGift2's panel; the 2 is just the amount shown.
 */
import { present } from './present.ts';

export default present('StartGift2', '越玩越聪明，再接再厉！', 2);
