import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title_1', '买萝卜，付给小猪'), word('title_2', '35元')],
  sprite('', 'stall', { at: [0, -60] }),
  sprite('pig', 'pig', { at: [0, 30] }),
  sprite('', 'counter', { at: [0, -60] }),
  sprite('', 'hand', { at: [30, -315] }),
  node(
    'coins',
    {},
    sprite('', 'coin_1', { at: [-55, -335] }),
    sprite('', 'coin_2', { at: [35, -300] }),
    sprite('', 'coin_3', { at: [125, -335] }),
  ),
);

export const texts: LevelTexts = {
  win: '三十五元，一分不少！',
  over: '小猪掰着蹄子算：还没收够呢',
  tips: ['把题目再读一遍，35元写在哪儿？', '把题目里的“35元”拖给小猪'],
  share: '小猪的萝卜卖35元，你付得起吗？',
};
