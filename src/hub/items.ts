import { button, type Handler } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { layout } from '../engine/layout.ts';
import { ink } from '../panels/pieces.ts';

/** How a level is for the player: not reached yet, to be played, or won already. */
export type State = 'locked' | 'open' | 'won';

export const levelTile = (level: number, state: State, choose: Handler) =>
  button(
    `level_${level}`,
    choose,
    { picture: `tile.${state}`, size: [128, 135] },
    ...(state === 'locked' ? [] : [label('describe', `${level}`, { ...ink, bold: true, fontSize: 46, at: [0, 8] })]),
  );

/** Several levels under one name. */
export const groupCard = (
  name: string,
  title: string,
  describe: string,
  state: Exclude<State, 'won'>,
  choose: Handler,
) => {
  const line = (name: string, text: string, fontSize: number, bold = false) =>
    label(name, text, { ...ink, fontSize, bold, align: 'left', size: [340, fontSize * 1.3] });
  return button(
    name,
    choose,
    { picture: `card.${state}` },
    layout(
      '',
      { at: [-40, 8], columns: 1, spacing: 2 },
      line('title', title, 48, true),
      line('describe', describe, 28),
      ...(state === 'locked' ? [line('key', '闯到这里，或看视频解锁', 26)] : []),
    ),
  );
};
