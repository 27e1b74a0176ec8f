import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猴子拦路，怎么过去？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-60, -225], anchor: [0.5, 0.25] }),
  sprite('monkey', 'monkey', { at: [180, -225], anchor: [0.5, 0.25] }),
  node(
    'bananas',
    {},
    sprite('', 'banana', { at: [-215, -340] }),
    sprite('', 'banana', { at: [-130, -348] }),
    sprite('', 'banana', { at: [-225, -250], rotation: 20 }),
  ),
);

export const texts: LevelTexts = {
  win: '香蕉你吃，皮给它踩！',
  over: '猴子拍拍手：下一位！',
  tips: ['香蕉吃完了，皮会扔到哪儿？', '把香蕉拖给爬山的人，吃剩的皮会让猴子滑倒'],
  share: '猴子拦路讨香蕉，给还是不给？',
};
