import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这个薄瓶子，怎么弄碎？',
  sprite('circus', 'circus', { at: [0, -60] }),
  // Fingers that close on the bottle land beside it, also on him.
  node(
    'bottleNode',
    { at: [10, -140], size: [400, 420] },
    sprite('man', 'man', { at: [-190, 3] }),
    sprite('bottle', 'bottle1'),
  ),
  sprite('ghost', 'ghost', { at: [10, -120], active: false }),
  sprite('axe', 'axe', { at: [208, -70] }),
  sprite('props', 'props', { at: [208, -222] }),
  sprite('pear', 'pear', { at: [246, -345] }),
);

export const texts: LevelTexts = {
  win: '两根手指一捏，碎啦！',
  over: '薄瓶子薄归薄，脾气可硬',
  tips: ['海报上的大力士是怎么弄开栗子的？', '两根手指放在瓶子两边，往中间捏'],
  share: '斧头砍不碎的瓶子，你有办法吗？',
};
