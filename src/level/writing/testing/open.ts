import { openThings } from '../../testing/things.ts';
import { WriteLevel } from '../WriteLevel.ts';

/** Two things in a level that has the gestures as methods. */
export const open = () => openThings(undefined, WriteLevel);
