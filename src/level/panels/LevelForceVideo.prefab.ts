/*
 * Builds the button whose press goes to `onClickPlayVideoAD` of the `LevelForceVideo` script.
 */
import { button, methodsOf } from '../../engine/button.ts';
import type { LevelForceVideo } from './LevelForceVideo.ts';

const its = methodsOf<LevelForceVideo>();

export default button('LevelForceVideo', its.onClickPlayVideoAD, {
  picture: 'button',
  size: [57, 60],
});
