/*
 * Builds the panel that StartGift and StartGift2 share, differing in name, reason and amount. The
 * background sprite has no picture yet; StartGift fills it on loading. The keys given here are
 * only written on the paper: what the player gets is the script's own number, so both have to
 * agree.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, Surprise, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { StartGift } from './StartGift.ts';

const its = methodsOf<StartGift>();

/** The paper around a present of some keys. */
export const present = (name: string, why: string, keys: number) =>
  panel(
    name,
    { with: () => [new Surprise()] },
    shade(),
    card(
      'paper',
      { size: [500, 600], title: '恭喜获得', tone: 'orange' },
      node('background', { at: [0, 96], size: [260, 260], with: () => [new Sprite()] }),
      label('', why, { ...ink, fontSize: 30, at: [0, -66] }),
      label('', `钥匙 x${keys}`, { ...ink, fontSize: 38, bold: true, at: [0, -118] }),
      pill('accept', its.onClickOK, '收下', { tone: 'green', at: [0, -208], isWayOut: true }),
    ),
  );
