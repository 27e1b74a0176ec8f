import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '电视漏水啦，快关掉它！',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [0, -60] }),
    sprite(
      'tv',
      'tv1',
      { at: [0, -65] },
      node('tvCheckNode', { at: [0, 75], size: [440, 320] }),
      node('checkNode', { at: [168, 2], size: [96, 96] }),
    ),
    sprite('hand', 'hand', { at: [-50, 15], scale: 0, active: false }),
    sprite('eather', 'eather', { at: [-215, -270] }),
    sprite('scissors', 'scissors', { at: [200, -330] }),
    sprite('control', 'control', { at: [-375, -290] }),
  ),
);

export const texts: LevelTexts = {
  win: '按下电源键，海水不漏了！',
  over: '再漏下去，客厅能划船了',
  tips: ['不用遥控器，电视自己能关吗？', '点电视右下角的电源键'],
  share: '海底节目太逼真，客厅都要淹了！',
};
