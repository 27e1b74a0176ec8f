/*
 * Lays out the pavilion's inside: background, scroll, the floor for the companions and the way
 * out. Node names match the fields that wifeLayerOther binds, and the floor's 820 by 890 bounds
 * the places it picks for them.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { Sprite, sprite } from '../../engine/sprite.ts';
import { wayOut } from '../../engine/wayOut.ts';
import { ink } from '../../panels/pieces.ts';
import type { wifeLayerOther } from './wifeLayerOther.ts';

const its = methodsOf<wifeLayerOther>();

export default panel(
  'wifeLayerOther',
  {},
  node('background', { size: [1136, 1500], bleeds: true, with: () => [new Sprite()] }),
  // What calls the dragons is written here, or where everybody is.
  sprite(
    'scroll',
    'scroll',
    { at: [70, 492] },
    label('codes', '', { ...ink, fontSize: 28, bold: true, at: [0, 0], size: [310, 110] }),
  ),
  node('wifeOtherLayer', { size: [820, 890], at: [0, -100] }),
  wayOut('back', its.onClickHideWifeLayerOther, {
    at: [-260, 500],
    size: [110, 114],
    // Starts without a picture: onLoad puts hideBtn on it.
    with: () => [new Sprite()],
  }),
);
