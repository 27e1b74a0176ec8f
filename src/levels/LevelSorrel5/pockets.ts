import { mask } from '../../engine/mask.ts';
import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { levelScene } from '../../level/levelScene.ts';

type Place = [x: number, y: number];

/** As wide and as high as whoever is searched is drawn, with all the bags. */
const SIZE = 560;
/** The window is this much larger than what it is to frame. */
const [THING, WINDOW] = [64, 104];

/** The scene of a `PocketSearch`: its things are told where they lie in the picture of who carries them. */
export const pocketSearch = (prompt: string, things: Place[], shield: Place) =>
  levelScene(
    prompt,
    sprite('', 'place', { at: [0, -60] }),
    sprite(
      'girl',
      'girl',
      { at: [0, 12] },
      mask(
        'mask',
        { size: [SIZE, SIZE], shape: 'drawing' },
        sprite('', 'inside'),
        ...things.map(([x, y]) =>
          sprite('', 'money', { at: [x - SIZE / 2, SIZE / 2 - y], size: [THING, THING], in: 'moneyArr' }),
        ),
      ),
    ),
    sprite('shield', 'shield', { at: shield }),
    sprite('frame', 'frame', { at: [0, -342] }, ...row(things.length, 104, x => node('', { at: [x, 0] }))),
    sprite('search', 'search', { at: [212, 186] }, node('point', { at: [0, 30], size: [WINDOW, WINDOW] })),
  );
