import { button } from '../../engine/button.ts';

export default button('LevelForceVideo', 'onClickPlayVideoAD', { picture: 'button', size: [57, 60] });
