import { grow } from '../../core/grow.ts';

type Pair = readonly [x: number, y: number];

/** The pictures of each rank: head and body. */
export const HeroFrameArr = grow.nameData.map(({ id }) => [`head_${id}`, `foot_${id}`] as const);

/** Every rank is drawn on the same body. The face counts from the head's anchor, which is where it sits on the neck. */
const joints = { anchor: [0.5, 0.327], head: [0, 129], foot: [0, 0], mouth: [0, 35] } as const satisfies Record<
  string,
  Pair
>;
export const HeroPosArr = grow.nameData.map(() => joints);
