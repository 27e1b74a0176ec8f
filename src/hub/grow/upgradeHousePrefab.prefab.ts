import { TouchKeeper } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';

export default node(
  'upgradeHousePrefab',
  { size: [AREA.width, AREA.height], with: () => [new TouchKeeper()] },
  node(
    'mainLayer',
    {},
    ...[
      [-90, -40],
      [80, -50],
      [-20, 10],
      [70, 50],
      [-80, 60],
    ].map(([x, y]) => sprite('', 'smoke', { at: [x, y], scale: 0.2, in: 'clouds' })),
    sprite('drum', 'drum', { at: [0, -110] }),
  ),
);
