/*
 * Builds the bubble at `LINE`; its label starts empty and the script fills it by level.
 */
import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { ink } from '../../panels/pieces.ts';
import { LINE } from '../../panels/room.ts';

export default sprite(
  'LevelPlayedResultLabel',
  'bubble',
  { at: [0, LINE] },
  label('words', '', { ...ink, fontSize: 32, at: [0, 3], size: [550, 50] }),
);
