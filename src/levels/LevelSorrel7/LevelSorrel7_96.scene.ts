import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '阁楼里闹鬼，怎么吓跑它？',
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [160, 31], active: false }),
  sprite('urine', 'lemonade', { at: [-60, -365], active: false }),
  sprite('boy', 'boy', { at: [-175, -205] }, node('head', { at: [0, 65], size: [146, 146] })),
  sprite('face', 'face', { at: [-175, -205], active: false }),
  inFrame(
    sprite(
      'ghost',
      'ghost',
      { at: [175, -200], active: false },
      sprite('tongue', 'tongue', { at: [0, -25], active: false }),
    ),
    sprite(
      'flashlight',
      'flashlight',
      { at: [-130, -262], anchor: [0.25, 0.5] },
      sprite('light', 'light', { at: [75, 0], anchor: [0, 0.5], active: false }),
    ),
  ),
  sprite('fingers', 'fingers', { at: [-150, -252] }),
  node('boyCheckNode', { at: [-150, -205], size: [260, 340] }),
  node('flashlightCheckNode', { at: [-100, -262], size: [150, 100] }),
);

export const texts: LevelTexts = {
  win: '手电筒照下巴，鬼都怕他！',
  over: '他嘴上说不怕，牙齿直打架',
  tips: ['手电筒照着谁，谁才最吓人？', '点一下手电筒，再按住男孩往上一划，松手后再划一次'],
  share: '你敢一个人上阁楼吗？',
};
