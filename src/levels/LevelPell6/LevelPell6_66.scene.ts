import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title_2', '请点出这里的'), word('title_1', '错误', sprite('circle', 'circle', { active: false }))],
  sprite('', 'classroom', { at: [0, -60] }),
  sprite('equation', 'equation', { at: [0, 88] }),
  sprite('', 'pupils', { at: [0, -266] }),
);

export const texts: LevelTexts = {
  win: '“错误”两个字，就在题目里！',
  over: '三个小脑袋一起摇：没算错',
  tips: ['算式都没错，题目又说了什么？', '点题目里的“错误”两个字'],
  share: '黑板上到底哪里有错误？',
};
