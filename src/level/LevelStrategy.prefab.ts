import { label } from '../engine/label.ts';
import { panel, shade } from '../engine/panel.ts';
import { sprite } from '../engine/sprite.ts';
import { card, ink, pill } from '../panels/pieces.ts';

export default panel(
  'LevelStrategy',
  {},
  shade('onClickButtonClose'),
  card(
    'background',
    { size: [540, 620], title: '锦囊妙计', closes: 'onClickButtonClose' },
    sprite('envelop', 'envelop', { at: [0, 70] }),
    label('', '卡住了？送你一把钥匙，\n打开提示看一看', { ...ink, at: [0, -112] }),
    pill('btn', 'onClickButtonOpen', '免费领取', { tone: 'green', icon: 'video', at: [0, -220], size: [360, 100] }),
  ),
);
