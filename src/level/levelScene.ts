import screen from '../catalogue/commentImage.svg';
import { label } from '../engine/label.ts';
import { node, type Plan } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { sprite } from '../engine/sprite.ts';

/** The top bar covers so much of the play area. */
const TOP_BAR = 110;

/** The background that all levels share. */
const background: Plan = () => sprite('background', 'mainbg', { bleeds: true })(screen);

/** What a level asks, and what stands where below it: the room reaches from 310 above the middle down to -430. */
export const levelScene = (prompt: string, ...children: Plan[]) =>
  node(
    'Canvas',
    { size: [AREA.width, AREA.height] },
    background,
    label('title', prompt, {
      at: [0, AREA.height / 2 - TOP_BAR - 60],
      size: [580, 110],
      fontSize: 40,
      bold: true,
      color: '#6b4226',
    }),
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
