import { button, type Handler } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { ink } from '../panels/pieces.ts';

/** How a level is for the player: still being drawn, not reached yet, to be played, or won already. */
export type State = 'drawn' | 'locked' | 'open' | 'won';

export const levelTile = (level: number, state: State, choose: Handler) =>
  button(
    `level_${level}`,
    choose,
    { picture: `tile.${state}`, size: [128, 135] },
    ...(state === 'open' || state === 'won'
      ? [label('describe', `${level}`, { ...ink, bold: true, fontSize: 46, at: [0, 8] })]
      : []),
  );

/** Several levels under one name. */
export const groupCard = (name: string, title: string, describe: string, unlock: boolean, choose: Handler) =>
  button(
    name,
    choose,
    { picture: unlock ? 'card.open' : 'card.locked' },
    label('title', title, { ...ink, bold: true, fontSize: 48, at: [-210, 26], anchor: [0, 0.5] }),
    label('describe', describe, {
      ...ink,
      fontSize: 28,
      align: 'left',
      at: [-210, -38],
      anchor: [0, 0.5],
      size: [340, 40],
    }),
  );
