import { button, type Handler, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { Pastime } from '../../engine/pastimes.ts';
import { node } from '../../engine/plan.ts';
import { Sprite, sprite } from '../../engine/sprite.ts';
import { beckoning, chalk, ink, pill } from '../../panels/pieces.ts';
import { hero } from './heroManager.ts';
import { houseManager } from './houseManager.ts';
import type { StartSceneGrowSystem } from './StartSceneGrowSystem.ts';

const its = methodsOf<StartSceneGrowSystem>();

// The boxes of hero, house and pavilion don't meet, and all of them lie above the chapters: some secrets want two things
// to be held at once.

/** A step that the player may take now. */
const step = (name: string, handler: Handler, text: string, x: number) =>
  pill(
    name,
    handler,
    text,
    { tone: 'green', at: [x, -84], size: [164, 76], scale: 0.74, active: false },
    sprite('start_hand', 'hand', { at: [70, -14], with: () => [new Pastime(beckoning, true)] }),
  );

/** Where he stands. */
const HERO: [x: number, y: number] = [-45, -56];

export default node(
  'growSystem',
  {},
  node(
    'interface',
    {},
    // The light around a new hero shines behind everything else.
    node('startLight', { at: HERO }),
    button('house', its.onClickHouse, {
      at: [170, 79],
      size: [300, 235],
      with: () => [new Sprite(), new houseManager()],
    }),
    button(
      'wifeLayer(other)',
      its.onClickShowWifeLayerOther,
      { at: [-225, 56], size: [180, 190], with: () => [new Sprite()] },
      // Both its roofs.
      node('easterEggLevelOrder29ActiveToucher', { size: [180, 122], at: [0, 34] }),
    ),
    // The companions stand on the ridge behind the houses, dogs before them; dragons come from beyond the play area.
    node('wifeLayer', { at: [0, 205], size: [600, 520], bleeds: true }),
    node('startAnimation', { at: HERO }),
    button(
      'roleLayer',
      its.onClickHero,
      { at: HERO, size: [126, 210], anchor: [0.5, 0] },
      hero('hero'),
      sprite(
        '',
        'plate',
        { at: [0, 236] },
        label('heroNameLabel', '平民', { ...chalk, fontSize: 24, size: [108, 30] }),
      ),
    ),
    step('btn_House', its.onClick_upgradeHouse, '买房', 170),
    step('btn_hero', its.onClick_upgradeHero, '晋升', -45),
    step('btn_wife', its.onClick_wive, '招贤', -225),
    label('tipsLabel', '', { ...ink, fontSize: 22, bold: true, at: [-28, -91] }),
  ),
);
