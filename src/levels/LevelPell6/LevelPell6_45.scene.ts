import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '烧光'), word('text2', '所有东西！')],
  sprite('', 'cabin', { at: [0, -60] }),
  sprite('desk', 'desk', { at: [150, -160] }),
  sprite('light', 'light', { at: [205, 12] }),
  sprite('fire', 'fire', { at: [-150, -150] }),
  sprite('boots', 'boots', { at: [-70, -318] }),
  sprite('shoe', 'shoe', { at: [150, -340] }),
);

export const texts: LevelTexts = {
  win: '一口吞下“所有东西”，真饱！',
  over: '小火苗叉着腰：我全都要！',
  tips: ['“所有东西”写在哪儿呢？', '把小火苗拖到题目的“所有东西”上'],
  share: '一朵小火苗，口气却大得很！',
};
