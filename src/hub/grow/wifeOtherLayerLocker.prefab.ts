/*
 * Lays out the popup that offers to build the pavilion. Shade and card share one closing handler,
 * so both ways of dismissing it do the same, while the button with the video icon leads to the
 * handler that may unlock the pavilion.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { wifeOtherLayerLocker } from './wifeOtherLayerLocker.ts';

const its = methodsOf<wifeOtherLayerLocker>();

export default panel(
  'wifeOtherLayerLocker',
  {},
  shade(its.onClickHideWifeOtherLayerLocker),
  card(
    'background',
    { size: [540, 560], title: '暂未解锁', tone: 'blue', closes: its.onClickHideWifeOtherLayerLocker },
    sprite('', 'pavilion', { at: [0, 80] }),
    label('', '开始修建藏宝阁', { ...ink, fontSize: 38, bold: true, at: [0, -80] }),
    pill('unlock', its.onClickWifeOtherLayerLockerUnlockBtn, '确定', { tone: 'green', icon: 'video', at: [0, -180] }),
  ),
);
