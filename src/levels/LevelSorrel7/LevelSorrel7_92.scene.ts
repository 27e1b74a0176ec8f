import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '南瓜人只怕老虎，吓跑他',
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  inFrame(
    sprite(
      'pumpkin',
      'pumpkin1',
      { at: [-165, -110] },
      sprite('pumpkinHead', 'pumpkinHead', { at: [0, 110], opacity: 0 }),
    ),
    sprite(
      'water',
      'water',
      { at: [225, 225], anchor: [0.5, 0.92] },
      node('waterCheckNode', { at: [0, -235], size: [150, 570] }),
    ),
    sprite('body', 'body', { at: [60, -165] }, sprite('head', 'head1', { at: [0, 74] })),
  ),
);

export const texts: LevelTexts = {
  win: '一回头，吓！是只小老虎！',
  over: '南瓜人咧着大嘴，笑得更欢',
  tips: ['她脸上的面粉底下，会画着什么？', '把她拖到花洒底下冲掉面粉，再按住她往左一划，让她回头'],
  share: '浴室里来了南瓜人，老虎躲在哪儿？',
};
