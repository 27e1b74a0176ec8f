import { button, type Handler } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import type { Placing, Plan } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { sprite } from '../engine/sprite.ts';
import { wayOut } from '../engine/wayOut.ts';
import { ink } from './pieces.ts';
import { TOP_BAR } from './room.ts';
import pictures from './tools.svg';

export const bar = { at: [0, (AREA.height - TOP_BAR) / 2], size: [AREA.width, TOP_BAR] } satisfies Placing;

/** A thumb's room in the bar; counted from the left, or with a negative number from the right. */
const ROOM = 80;
export const roomInBar = (place: number) => {
  const edge = place < 0 ? AREA.width / 2 : -AREA.width / 2;
  return { at: [edge + (place + 0.5) * ROOM, 0], size: [ROOM, TOP_BAR] } satisfies Placing;
};

type Tool = 'back' | 'replay' | 'skip' | 'share' | 'tips';

/** A round button of the bar, with a word below it. */
export const tool = (name: string, handler: Handler, picture: Tool, text: string, place: number, ...children: Plan[]) =>
  (picture === 'back' ? wayOut : button)(
    name,
    handler,
    roomInBar(place),
    () => sprite('', picture, { at: [0, 14] })(pictures),
    label('', text, { ...ink, at: [0, -37], size: [ROOM, 28], fontSize: 20, bold: true }),
    ...children,
  );
