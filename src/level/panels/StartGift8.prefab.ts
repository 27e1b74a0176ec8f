/*
 * Lays out a card that offers one key for a video, its buttons tied to StartGift8. The x1 is plain
 * text, so it has to change together with the amount that onClickBtnOK gives.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, Surprise, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { StartGift8 } from './StartGift8.ts';

const its = methodsOf<StartGift8>();

export default panel(
  'StartGift8',
  { with: () => [new Surprise()] },
  shade(),
  card(
    'paper',
    { size: [500, 560], title: '钥匙礼包', tone: 'orange', closes: its.onClickBtnClose },
    sprite('', 'key', { at: [0, 80] }),
    label('', '钥匙 x1', { ...ink, fontSize: 38, bold: true, at: [0, -68] }),
    pill('ok', its.onClickBtnOK, '领取', { tone: 'green', icon: 'video', at: [0, -180] }),
  ),
);
