import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** The inside of a gate, as large as the pictures of who stands in it and of what they carry. */
const [WIDE, HIGH] = [190, 420];

/** What they all stand in, as far as one has to pan. */
export const hall = sprite('', 'hall', { at: [207, -60], size: [1014, 730] });

/** Somebody in a gate of a `Checkpoint`, and what the light shows there. */
export const suspect = (number: number, name: string, x: number, ...carried: Plan[]) =>
  node(
    `frame${number}`,
    { at: [x, -140], scale: 0.9 },
    sprite('', 'scan', { in: 'scanArr' }),
    sprite(name, name, { in: 'suspects' }),
    node(
      `mask${number}`,
      { at: [0, -HIGH], size: [WIDE, HIGH], clips: true, in: 'masks' },
      node(`maskLayer${number}`, { at: [0, HIGH], active: false, in: 'maskLayers' }, sprite('', 'rays'), ...carried),
    ),
    sprite(`light${number}`, 'light', { at: [0, -HIGH / 2 + 8], in: 'lights' }),
  );
