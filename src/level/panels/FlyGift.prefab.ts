import { button, methodsOf } from '../../engine/button.ts';
import { AREA } from '../../engine/scenes.ts';
import type { FlyGift } from './FlyGift.ts';

const its = methodsOf<FlyGift>();

/** It flies below the puzzle, just above the foot, where whoever reaches for it too late touches nothing else. */
export default button('FlyGift', its.onClickToOpenVideo, { picture: 'gift.0', at: [-400, 70 - AREA.height / 2] });
