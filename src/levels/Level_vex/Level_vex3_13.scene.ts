import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪个最像猫头鹰的右眼？',
  sprite('', 'wood', { at: [0, -60] }),
  sprite(
    'owl',
    'owl',
    { at: [8, 65], scale: 0.92 },
    node('rightEye', { at: [-94, 59], size: [180, 180] }),
    node('rect', { at: [94, 59], size: [180, 180] }),
  ),
  sprite('basketball', 'basketball', { at: [-190, -325] }),
  sprite('toyBall', 'toyBall', { at: [0, -325] }),
  sprite('baseball', 'baseball', { at: [190, -325] }),
);

export const texts: LevelTexts = {
  win: '左眼右眼，本来就是一对！',
  over: '猫头鹰歪着头挑了挑，没看上',
  tips: ['地上的球再像，算不算眼睛？', '点猫头鹰的另一只眼睛，它的左眼'],
  share: '猫头鹰的眼睛又圆又亮，跟谁最像？',
};
