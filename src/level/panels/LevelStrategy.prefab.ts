import { button } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink } from '../../panels/pieces.ts';

export default panel(
  'LevelStrategy',
  {},
  shade('onClickButtonClose'),
  card(
    'background',
    { size: [540, 620], closes: 'onClickButtonClose' },
    sprite('title', 'title', { at: [0, 306], scale: 0.9 }),
    sprite('envelop', 'envelop', { at: [0, 70] }),
    label('', '卡住了？看一段视频，\n就送你一把钥匙', { ...ink, at: [0, -112] }),
    button('btn', 'onClickButtonOpen', { picture: 'btn', at: [0, -220] }),
  ),
);
