import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '要生火了，快把火柴找出来',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('fire', 'fire', { at: [4, -96] }),
  sprite('girl', 'girl', { at: [-194, -46] }),
  sprite('boy', 'boy', { at: [196, -46] }),
  sprite('carpet', 'carpet1', { at: [-20, -302] }),
  sprite('match', 'match', { at: [-30, -296], active: false }),
  sprite('milk', 'milk', { at: [234, -232] }),
  sprite('hamburg', 'hamburg', { at: [236, -350] }),
  sprite('banana', 'banana', { at: [-246, -208] }),
  node('checkNode', { at: [-130, -302], size: [185, 190] }),
);

export const texts: LevelTexts = {
  win: '卷在野餐垫里啦！',
  over: '火柴没找到，肚子先叫了',
  tips: ['野餐带来的东西，都摆出来了吗？', '在卷着的野餐垫上往右一划，把它摊开'],
  share: '篝火点不着，火柴藏哪儿了？',
};
