import type { Placing, Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** A tank stands on its tracks and looks to the left, where it squirts out of its barrel. */
const tank = (name: string, fire: string, picture: string, size: number, placing: Placing) =>
  sprite(
    name,
    picture,
    { size: [size, size], anchor: [0.5, 0], ...placing },
    sprite(fire, 'fire', { at: [-0.64 * size, 0.39 * size], size: [0.4 * size, 0.18 * size], active: false }),
  );

/** The enemy's tank on the right, the player's on the left, and the button with which both shoot. */
export const waterFight = ({ size = 270, scale = 0.6 } = {}): Plan[] => [
  tank('tankMax', 'fireMax', 'tank1', 270, { at: [148, -235] }),
  tank('tankMin', 'fireMin', 'mine1', size, { at: [-150, -235], scale: [-scale, scale] }),
  sprite('explode', 'explode1', { active: false }),
  sprite('btn', 'btn', { at: [0, -335] }),
];
