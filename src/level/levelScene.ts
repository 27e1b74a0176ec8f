import screen from '../catalogue/commentImage.svg';
import { label, type WordStyle } from '../engine/label.ts';
import { layout } from '../engine/layout.ts';
import { node, type Placing, type Plan } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { sprite } from '../engine/sprite.ts';
import { FRAME, TOP_BAR } from '../panels/room.ts';

/** The background that all levels share. */
const background: Plan = () => sprite('background', 'mainbg', { bleeds: true })(screen);

/** A single letter is narrower than a fingertip. */
const WORD_GRIP = 80;

const lettering = { fontSize: 40, bold: true, color: '#6b4226' };
const promptPlace: [number, number] = [0, AREA.height / 2 - TOP_BAR - 60];

/** A word of the prompt that is part of the puzzle: `levelScene([word('', '今天有'), word('sun', '太阳')], …)`. */
export const word = (name: string, text: string, ...children: Plan[]) =>
  label(name, text, { ...lettering, leastGrip: WORD_GRIP }, ...children);

/** Words on a button, a sign or a tag. */
export const caption = (text: string, style: WordStyle & Placing = {}) =>
  label('', text, { ...lettering, at: [0, 4], ...style });

/** What leaves this frame is cut off there. Places count as they do outside. */
export const cutAt = ({ x, y, width, height, radius }: typeof FRAME, ...things: Plan[]) =>
  node('inFrame', { size: [width, height], anchor: [-x / width, -y / height], clips: radius }, ...things);

/** The same for the frame of a `cast:view-tall`. */
export const inFrame = (...things: Plan[]) => cutAt(FRAME, ...things);

/** What a level asks, and what stands where below it: the room reaches from 310 above the middle down to -430. */
export const levelScene = (prompt: string | Plan[], ...children: Plan[]) =>
  node(
    'Canvas',
    { size: [AREA.width, AREA.height] },
    background,
    typeof prompt === 'string'
      ? label('title', prompt, { ...lettering, at: promptPlace, size: [580, 110] })
      : // Its words can be dragged into the picture, so they lie in front of it.
        layout('title', { at: promptPlace, depth: 1 }, ...prompt),
    ...children,
  );

/** What the panels around a level say. */
export interface LevelTexts {
  /** After the win. */
  win: string;
  /** After a wrong move. */
  over: string;
  /** The first nudges, the second tells the solution. */
  tips: [string, string];
  /** For those to whom the level is sent. */
  share: string;
}
