import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';

export default panel(
  'wifeOtherLayerLocker',
  {},
  shade('onClickHideWifeOtherLayerLocker'),
  card(
    'background',
    { size: [540, 560], title: '暂未解锁', tone: 'blue', closes: 'onClickHideWifeOtherLayerLocker' },
    sprite('', 'pavilion', { at: [0, 80] }),
    label('', '开始修建藏宝阁', { ...ink, fontSize: 38, bold: true, at: [0, -80] }),
    pill('unlock', 'onClickWifeOtherLayerLockerUnlockBtn', '确定', { tone: 'green', icon: 'video', at: [0, -180] }),
  ),
);
