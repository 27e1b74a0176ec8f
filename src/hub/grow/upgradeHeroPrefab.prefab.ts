import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import { glory } from './glory.ts';
import { hero } from './heroManager.ts';

export default panel(
  'upgradeHeroPrefab',
  {},
  node(
    'container',
    { active: false },
    shade(),
    card(
      'paper',
      { size: [540, 700], title: '恭喜晋升' },
      glory('glory', { at: [0, 60] }),
      hero('hero', { at: [0, -90], scale: 1.35 }),
      label('rank', '', { ...ink, fontSize: 40, bold: true, at: [0, -136] }),
      label('subtitle', '', { ...ink, fontSize: 32, at: [0, -188] }),
      pill('ok', 'onClickOK', '确定', { tone: 'green', at: [0, -266] }),
    ),
  ),
);
