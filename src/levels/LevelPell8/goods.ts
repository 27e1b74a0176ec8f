import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';

/** Something to buy: with a tick for whoever has chosen it, and below it, so far from its middle, a price tag. */
export const good = (picture: string, price: string, x: number, y: number, tag = -95) =>
  sprite(
    picture,
    picture,
    { at: [x, y] },
    sprite('select', 'select', { at: [82, tag + 4], active: false }),
    sprite('price', 'price', { at: [0, tag] }, label('', price, { fontSize: 34, bold: true, color: '#3a2418' })),
  );
