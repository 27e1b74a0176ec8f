import { button } from '../../engine/button.ts';
import { panel } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';

export default panel(
  'wifeLayerOther',
  {},
  node('background', { size: [1136, 1500], bleeds: true, with: () => [new Sprite()] }),
  node('wifeOtherLayer', { size: [860, 890], at: [0, -100] }),
  button('back', 'onClickHideWifeLayerOther', { at: [-260, 500], size: [110, 114], with: () => [new Sprite()] }),
);
