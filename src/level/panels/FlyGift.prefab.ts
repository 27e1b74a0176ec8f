import { button } from '../../engine/button.ts';
import { LINE, OFFERS } from '../../panels/room.ts';

/** It flies below the puzzle, where whoever reaches for it too late touches nothing else. */
export default button('FlyGift', 'onClickToOpenVideo', { picture: 'gift.0', at: [-400, (LINE + OFFERS) / 2] });
