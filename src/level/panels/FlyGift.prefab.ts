import { button } from '../../engine/button.ts';

/** It flies over the bar at the top. */
export default button('FlyGift', 'onClickToOpenVideo', { picture: 'gift.0', at: [-400, 490] });
