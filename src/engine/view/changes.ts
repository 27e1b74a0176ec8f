import { type Box, boxAround, corners, sizeOf } from '../geometry.ts';
import type { Sight } from './paint.ts';

/** Two parts become one if that costs no more than so many further pixels: each is painted by itself. */
const SPARE = 20_000;

function gather(parts: Box[], box: Box) {
  for (const [index, part] of parts.entries()) {
    const both = boxAround([...corners(part), ...corners(box)]);
    if (sizeOf(both) > sizeOf(part) + sizeOf(box) + SPARE) continue;
    parts.splice(index, 1);
    return gather(parts, both);
  }
  parts.push(box);
}

/** Where things look different from before. */
export function changedParts(before: Map<object, Sight>, now: Map<object, Sight>) {
  const parts: Box[] = [];
  let last = -1;
  for (const [thing, sight] of now) {
    const old = before.get(thing);
    // One that has come to lie in front of others, or behind them, looks different as well.
    if (old && old.order > last && sight.look.every((value, index) => Object.is(value, old.look[index])))
      last = old.order;
    else for (const { box } of old ? [old, sight] : [sight]) gather(parts, box);
  }
  for (const [thing, { box }] of before) if (!now.has(thing)) gather(parts, box);
  return parts;
}
