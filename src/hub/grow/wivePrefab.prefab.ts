/*
 * Lays out the choice behind the doors: three houses and, in the same order, three layers with a
 * companion and a name plate. Since both rows use the same spacing, one index stands for a door
 * and for whoever steps out of it. The script works with that index throughout.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { panel } from '../../engine/panel.ts';
import { node, row } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { chalk, ink, pill, ribbon } from '../../panels/pieces.ts';
import { hero } from './heroManager.ts';
import { companion } from './wifeManager.ts';
import type { wivePrefab } from './wivePrefab.ts';
import { DOORS } from './wivePrefab.ts';

const its = methodsOf<wivePrefab>();

/**
 * Hero, hint and buttons stand outside mainLayer, because the script shifts that node sideways
 * when fewer than three people are drawn, and only doors and companions should move with it.
 */
export default panel(
  'wivePrefab',
  {},
  sprite('', 'bg', { bleeds: true }),
  sprite('', 'yard', { at: [0, -320], bleeds: true }),
  ribbon('', '招贤', { at: [0, 440] }),
  node(
    'mainLayer',
    { size: [AREA.width, AREA.height] },
    ...row(3, DOORS, x => sprite('house', 'house', { at: [x, 190], in: 'houseNodeArray' })),
    ...row(3, DOORS, x =>
      node(
        'wifeLayer',
        { at: [x, 26], in: 'wifeLayerArray' },
        companion('wife', { scale: 1.35 }),
        sprite('name', 'name.other', { at: [0, -34] }, label('Label', '', { ...chalk, fontSize: 26, size: [130, 36] })),
      ),
    ),
  ),
  hero('hero', { at: [0, -330], scale: 1.1 }),
  label('hint', '', { ...ink, fontSize: 26, at: [0, -364] }),
  layout(
    'btnLayer',
    { at: [0, -450], spacing: 30 },
    pill('ok', its.onClickOK, '选回家', { tone: 'green', size: [270, 100], isWayOut: true }),
    pill('again', its.onClickAgain, '再选一次', { icon: 'video', size: [290, 100] }),
  ),
);
