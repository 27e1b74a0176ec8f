import { label } from '../../engine/label.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** What comes towards a bird that has to hold out, cut off at the edges of the picture. */
export const course = (...things: Plan[]) =>
  node('course', { at: [0, -60], size: [640, 710], clips: true }, node('mainLayer', { at: [0, 60] }, ...things));

/** Counts the seconds that the bird has held out. */
export const stopwatch = sprite(
  'watch',
  'watch',
  { at: [0, 234], size: [100, 108] },
  label('timeLabel', '0', { at: [0, -7], fontSize: 56, bold: true, color: '#6b4226' }),
);
