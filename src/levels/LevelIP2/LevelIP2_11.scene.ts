import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '奶奶跟爷爷上山，路好走吗？',
  sprite('mountain', 'mountain', { at: [0, -60] }),
  inFrame(
    sprite('box', 'box', { at: [-90, 112] }),
    sprite('text1', 'text1', { at: [-45, 187] }),
    sprite('text2', 'text2', { at: [-190, 187] }),
    node('textCheckNode', { at: [-190, 187], size: [120, 130] }),
    sprite('girl', 'girl1', { at: [-60, -30] }),
    sprite('boy', 'boy1', { at: [-200, -67] }),
    sprite('bubble', 'bubble', { at: [130, 40], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '原来是悬崖！奶奶回家喝茶去',
  over: '奶奶直摇头：这路，我看悬',
  tips: ['木牌上哪个字和别的字颜色不一样？', '用手指在木牌的“无”字上来回擦，直到擦掉'],
  share: '山上的木牌，好像被人改过',
};
