/*
 * Lays out two layers in one panel: the chest with its bar and tapping button, and the prize,
 * which stays inactive until StartGift3 swaps the two. The node names matter, because the script
 * binds its fields by them.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, Surprise, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { progressBar } from '../../engine/progressBar.ts';
import { sprite } from '../../engine/sprite.ts';
import { wayOut } from '../../engine/wayOut.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { StartGift3 } from './StartGift3.ts';

/**
 * The script is imported as a type only, so naming its handlers here doesn't load it at run time.
 */
const its = methodsOf<StartGift3>();

/**
 * okNode stands 118 above leave; when easyClickAd is set to false it drops to -168, just 80 above
 * it.
 */
export default panel(
  'StartGift3',
  { with: () => [new Surprise()] },
  shade(),
  node(
    'showerLayer',
    {},
    card(
      'chest',
      { size: [540, 620], title: '神秘宝箱', tone: 'orange', closes: its.onClickClose },
      sprite('', 'chest', { at: [0, 120] }),
      label('', '点击越快，奖励越多', { ...ink, fontSize: 34, at: [0, -24] }),
      sprite('', 'bar', { at: [0, -92] }, progressBar('progressBar', 'fill', 0.2)),
      pill('open', its.onClickOpen, '狂点打开', { at: [0, -200] }, sprite('hand', 'hand', { at: [110, -30] })),
    ),
  ),
  node(
    'receiverLayer',
    { active: false },
    card(
      'prize',
      { size: [540, 620], title: '海量领取钥匙', tone: 'orange' },
      sprite('', 'keys', { at: [0, 80] }),
      pill('okNode', its.onClickReceiver, '确定', { tone: 'green', icon: 'video', at: [0, -130] }),
      wayOut(
        'leave',
        its.onClickClose,
        { at: [0, -248], size: [220, 60], active: false },
        label('', '毅然放弃〉', { ...ink, fontSize: 28 }),
      ),
    ),
  ),
);
