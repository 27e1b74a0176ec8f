import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '桶太重，怎么倒垃圾？',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('man', 'man', { at: [-5, -10] }),
  sprite('box3', 'box3', { at: [-212, -300] }),
  sprite('box4', 'box4', { at: [212, -300] }),
  node(
    'binNode',
    { at: [0, -164] },
    sprite('can', 'can', { at: [0, 165], active: false }),
    sprite('rubbish', 'rubbish', { at: [0, 93] }),
    sprite('box', 'box1', { at: [0, -80] }),
  ),
  sprite('boxLayer', 'boxLayer', { at: [0, -160], active: false }),
);

export const texts: LevelTexts = {
  win: '手机一倒，垃圾全倒光！',
  over: '桶没动，胳膊先酸了',
  tips: ['桶上那个“倒”字怎么贴反了？', '把手机倒过来，垃圾就倒出来了'],
  share: '谁也抬不动的垃圾桶，你倒得了吗？',
};
