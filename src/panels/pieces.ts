import { type Action, moveBy, repeat, sequence } from '../engine/actions.ts';
import { button, type Handler } from '../engine/button.ts';
import { label, type WordStyle } from '../engine/label.ts';
import { layout } from '../engine/layout.ts';
import { machine } from '../engine/machine.ts';
import type { Node } from '../engine/node.ts';
import { Springing } from '../engine/panel.ts';
import type { Placing, Plan } from '../engine/plan.ts';
import { sprite } from '../engine/sprite.ts';
import { wayOut } from '../engine/wayOut.ts';
import pictures from './pieces.svg';

// What all panels are made of, so that they look like one family. `panel` and `shade` are the engine's.

/** Seconds in which the way out of a panel that offers something is left to be found. */
export const BEFORE_CLOSING = 2;

/** How a hand at a button draws the eye for a while. */
export const beckoning = (seconds = 1, times = 3) =>
  repeat(sequence(moveBy(seconds, -10, 10), moveBy(seconds, 10, -10)), times);

/** For rays, stars and whatever else moves only to look nice: it rests for players who have asked for less motion. */
export function adorn(node: Node, motion: Action, tag?: unknown) {
  if (!machine.isCalm) node.run(motion, tag);
}

type Tone = 'red' | 'orange' | 'green' | 'blue';
type Icon = 'next' | 'replay' | 'video' | 'key';

/** Words on paper. */
export const ink: WordStyle & Placing = { fontSize: 34, color: '#6b4226' };
/** Words on anything coloured. */
export const chalk: WordStyle & Placing = {
  fontSize: 40,
  bold: true,
  color: '#ffffff',
  outline: { color: '#4a1c0055', width: 4 },
};

/** How the level went, in its own words: they stay in their place when one panel follows another. */
export const verdict = label('text', '', { ...ink, fontSize: 36, bold: true, at: [0, 116], size: [540, 70] });

/** Drawn from this family's sheet, while what stands on it comes from its panel's own. */
const ours =
  (piece: Plan, ...children: Plan[]): Plan =>
  sheet => {
    const node = piece(pictures);
    for (const child of children) node.add(child(sheet));
    return node;
  };

interface Card extends Placing {
  size: [width: number, height: number];
  title?: string;
  tone?: Tone;
  /** What the cross in its corner calls; without it there is none. */
  closes?: Handler;
}

/** The paper that a panel is written on; its ribbon is the node "title", its cross "close". */
export const card = (name: string, { title, tone = 'red', closes, ...placing }: Card, ...children: Plan[]) => {
  const [right, top] = placing.size.map(side => side / 2);
  return ours(
    sprite(name, 'card', { slices: 56, with: () => [new Springing()], ...placing }),
    ...(title ? [ribbon('title', title, { tone, at: [0, top], scale: 0.9 })] : []),
    ...children,
    ...(closes ? [round('close', closes, 'close', { at: [right - 12, top - 12], scale: 0.8 })] : []),
  );
};

export const ribbon = (name: string, text: string, { tone = 'red', ...placing }: Placing & { tone?: Tone }) =>
  ours(sprite(name, `ribbon.${tone}`, placing), label('words', text, { ...chalk, at: [0, 12], size: [300, 64] }));

/** The wide button, with words and perhaps a mark beside them. */
export const pill = (
  name: string,
  handler: Handler,
  text: string,
  {
    tone = 'orange',
    icon,
    isWayOut,
    size = [300, 100],
    ...placing
  }: Placing & { tone?: Tone; icon?: Icon; isWayOut?: boolean },
  ...children: Plan[]
) => {
  const words = label('words', text, chalk);
  const mark = icon ? [ours(sprite('icon', `icon.${icon}`, { scale: 0.8 }))] : [];
  return ours(
    (isWayOut ? wayOut : button)(name, handler, {
      picture: `pill.${tone}`,
      slices: { left: 48, right: 48 },
      size,
      ...placing,
    }),
    layout('', { at: [0, 3], spacing: 14 }, ...(icon === 'next' ? [words, ...mark] : [...mark, words])),
    ...children,
  );
};

type Round = 'close' | 'home' | 'menu' | 'share';

/** A round button; with a text, that stands below it. The cross is its panel's way out. */
export const round = (name: string, handler: Handler, icon: Round, { text, ...placing }: Placing & { text?: string }) =>
  ours(
    (icon === 'close' ? wayOut : button)(name, handler, { picture: `round.${icon}`, ...placing }),
    ...(text ? [label('words', text, { ...ink, fontSize: 26, at: [0, -74] })] : []),
  );
