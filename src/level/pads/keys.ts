import { button, type Handler } from '../../engine/button.ts';
import { label, type WordStyle } from '../../engine/label.ts';
import type { Placing, Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** Words on pads. */
export const words: WordStyle = { fontSize: 44, bold: true, ink: '#6b4226' };

/** The line that shows what has been entered. */
export const field = (name: string, text: string, width: number, at: [x: number, y: number]) =>
  sprite(
    'field',
    'field',
    { at, size: [width, 90], slices: 30 },
    label(name, text, { ...words, size: [width - 40, 70] }),
  );

export const key = (
  name: string,
  handler: Handler,
  text: string,
  placing: Placing,
  picture: 'key' | 'wipe' | 'ok' = 'key',
  letters = '',
): Plan =>
  button(
    name,
    handler,
    { picture, slices: 34, text, ...placing },
    label('words', text, { ...words, at: [0, letters ? -13 : 5] }),
    ...(letters ? [label('letters', letters, { ...words, fontSize: 28, at: [0, 26] })] : []),
  );
