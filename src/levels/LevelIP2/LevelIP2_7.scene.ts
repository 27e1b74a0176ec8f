import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '从屏幕上赶走这只'), word('title2', '小猪！')],
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('pig', 'pig', { at: [-80, -200] }),
);

export const texts: LevelTexts = {
  win: '走的是题目里的“小猪”！',
  over: '小猪啃着白菜，哪儿也不想去',
  tips: ['屏幕上只有一只“小猪”吗？', '把题目里的“小猪”拖到屏幕外面'],
  share: '这只小猪赖着不走，你有办法吗？',
};
