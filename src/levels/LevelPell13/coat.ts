import { mask } from '../../engine/mask.ts';
import { node, type Plan, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { levelScene } from '../../level/levelScene.ts';

/** Hers are in two rows of three, counted from the collar down, first those on the left. */
type Pocket = 0 | 1 | 2 | 3 | 4 | 5;

/** The picture of who wears the coat, and in it the pockets. */
const [WIDTH, HEIGHT] = [400, 560];
const pockets = [-44, 44].flatMap(x => [-56, -140, -224].map((y): [number, number] => [x, y]));

/** The glass is this much larger than what it is to frame. */
const [THING, GLASS] = [60, 100];

/** The scene of a `CoatSearch`: the bracelet, the coin, the gem and the ring lie in these pockets. Others stand behind her. */
export const coatSearch = (
  prompt: string,
  hidden: [Pocket, Pocket, Pocket, Pocket],
  lens: [number, number],
  ...others: Plan[]
) =>
  levelScene(
    prompt,
    sprite('', 'place', { at: [0, -60] }),
    ...others,
    sprite(
      'girl',
      'girl',
      { at: [0, 10] },
      mask(
        'mask',
        { size: [WIDTH, HEIGHT], shape: 'drawing' },
        sprite('dress', 'dress'),
        node(
          'goods',
          {},
          ...['bracelet', 'coin', 'gem', 'ring'].map((good, index) =>
            sprite(good, good, { at: pockets[hidden[index]], size: [THING, THING] }),
          ),
        ),
      ),
    ),
    sprite(
      'boxs',
      'counter',
      { at: [0, -335] },
      ...row(4, 130, (x, index) => sprite(`box_${index + 1}`, 'box', { at: [x, 8] })),
    ),
    sprite('magnifier', 'magnifier', { at: lens }, node('point', { at: [-8, 35], size: [GLASS, GLASS] })),
  );
