import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '没带'), word('box', '火柴盒'), word('', '，怎么照亮山洞？')],
  sprite('cave', 'cave', { at: [0, -60] }),
  sprite('stone', 'stone', { at: [-205, -340] }),
  sprite('feather_duster', 'feather_duster', { at: [-50, -302] }),
  sprite('shuttlecock', 'shuttlecock', { at: [105, -328] }),
  sprite(
    'match',
    'match',
    { at: [225, -270], leastGrip: 80 },
    node('head', { at: [0, 104], size: [44, 50] }),
    sprite('fire', 'fire', { at: [0, 124], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '嚓！念着念着就着了',
  over: '黑暗里有人小声问：火呢？',
  tips: ['再念一遍题目，里面有什么能用？', '把火柴头拖到题目里的“火柴盒”上'],
  share: '没有火柴盒，你能划着这根火柴吗？',
};
