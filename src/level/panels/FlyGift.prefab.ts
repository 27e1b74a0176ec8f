import { button, methodsOf } from '../../engine/button.ts';
import { LINE, OFFERS } from '../../panels/room.ts';
import type { FlyGift } from './FlyGift.ts';

const its = methodsOf<FlyGift>();

/** It flies below the puzzle, where whoever reaches for it too late touches nothing else. */
export default button('FlyGift', its.onClickToOpenVideo, { picture: 'gift.0', at: [-400, (LINE + OFFERS) / 2] });
