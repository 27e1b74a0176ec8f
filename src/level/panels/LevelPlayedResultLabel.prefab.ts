import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { ink } from '../../panels/pieces.ts';
import { FOOT } from '../../panels/room.ts';

export default sprite(
  'LevelPlayedResultLabel',
  'bubble',
  { at: [0, FOOT] },
  label('words', '', { ...ink, at: [0, 4], size: [500, 72] }),
);
