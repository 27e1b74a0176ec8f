/*
 * Lays out a help panel with two pages that differ in name and picture but share their buttons.
 * The script shows one page at a time, and a press on the shade closes the panel as the close
 * button does.
 */
import { button, methodsOf } from '../../engine/button.ts';
import { panel, Springing, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { pill } from '../../panels/pieces.ts';
import type { LevelHelp } from './LevelHelp.ts';

const its = methodsOf<LevelHelp>();

/**
 * The name has to be one of the script's `HelpType` values, which are compared with it.
 */
const page = (name: string, picture: string) =>
  sprite(
    name,
    picture,
    { with: () => [new Springing()] },
    pill('call', its.onClickButtonCall, '求助', { tone: 'green', at: [0, -138], scale: 0.85 }),
    button('close', its.onClickButtonClose, { picture: 'closeBtn', at: [220, 190], scale: 0.8 }),
  );

export default panel(
  'LevelHelp',
  {},
  shade(its.onClickButtonClose),
  node('container', {}, page('HelpByKey', 'useKeyBg'), page('HelpByShare', 'useShareBg')),
);
