/*
 * Lays out the card on which TipsCardsReceiver hands over keys, with one button to take them and
 * another to close without them. The count label starts empty, because the script writes it when
 * the amount is set.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { TipsCardsReceiver } from './TipsCardsReceiver.ts';

const its = methodsOf<TipsCardsReceiver>();

export default panel(
  'TipsCardsReceiver',
  {},
  shade(),
  card(
    'container',
    { size: [500, 560], title: '恭喜获得', tone: 'orange', closes: its.onClickClose },
    sprite('light', 'light', { at: [0, 60] }),
    sprite('key', 'key', { at: [0, 60] }),
    label('tipsCardsReceiveCountLbl', '', { ...ink, at: [0, -100], fontSize: 40, bold: true }),
    pill('btn_receive', its.onClickReceive, '领取', { tone: 'green', at: [0, -190] }),
  ),
);
