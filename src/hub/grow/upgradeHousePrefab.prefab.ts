/*
 * Sets six clouds and a drum over the whole area. The clouds begin at scale 0.2 because
 * upgradeHousePrefab lets them grow one after another to 1.4.
 */
import { TouchKeeper } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';

export default node(
  'upgradeHousePrefab',
  { size: [AREA.width, AREA.height], with: () => [new TouchKeeper()] },
  node(
    'mainLayer',
    { bleeds: true },
    ...[
      [-76, 34],
      [78, 38],
      [0, 62],
      [-84, -52],
      [86, -54],
      [0, -34],
    ].map(([x, y]) => sprite('', 'smoke', { at: [x, y], scale: 0.2, in: 'clouds' })),
    sprite('drum', 'drum', { at: [0, -110] }),
  ),
);
