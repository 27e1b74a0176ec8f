import { type Box, boxAround, corners } from './geometry.ts';

/** Further than anything is seen. */
const EVERYWHERE: Box = { x: -1e5, y: -1e5, width: 2e5, height: 2e5 };

let changed: Box | undefined;

/** What lies in this part of the world may look different now; without a box, everything may. */
export function change(box = EVERYWHERE) {
  changed = boxAround([changed ?? box, box].flatMap(corners));
}

/** Where something may look different since this was asked last; nothing if all is as it was. */
export function takeChange() {
  const box = changed;
  changed = undefined;
  return box;
}
