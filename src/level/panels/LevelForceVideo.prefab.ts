import { button } from '../../engine/button.ts';

export default button('LevelForceVideo', 'onClickPlayVideoAD', { picture: 'button', size: [96, 101] });
