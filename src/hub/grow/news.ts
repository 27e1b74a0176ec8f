import type { Handler } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, Rising, shade } from '../../engine/panel.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { card, ink, pill, round } from '../../panels/pieces.ts';
import { RESULT } from '../../panels/room.ts';

/** Beside what is to be seen. */
const WORDS = 108;

interface News {
  title: string;
  button: [name: string, handler: Handler, text: string];
  /** What the cross calls; without one the button is the way out. */
  closes?: Handler;
}

/** Something has changed at home: what it looks like, some words, and a button. It leaves in sight what stands above it. */
export const news = (name: string, { title, button, closes }: News, ...children: Plan[]) =>
  panel(
    name,
    {},
    node(
      'container',
      { active: false },
      // What it stands on after a level makes room for it by itself.
      shade(() => {}, { active: false }),
      card(
        'paper',
        { ...RESULT, title, with: () => [new Rising()] },
        ...children,
        pill(...button, { tone: 'green', at: [WORDS, -112], isWayOut: !closes }),
        ...(closes ? [round('close', closes, 'close', { at: [266, 166], scale: 0.8 })] : []),
      ),
    ),
  );

/** A line of it; a long one is broken. */
export const line = (name: string, text: string, y: number, fontSize = 28) =>
  label(name, text, { ...ink, fontSize, bold: fontSize > 30, at: [WORDS, y], size: [340, 90] });
