/*
 * Lays out StartGift's panel; the 1 is just the amount shown.
 */
import { present } from './present.ts';

export default present('StartGift', '一关接一关，真棒！', 1);
