import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title_1', '奶奶要去'), word('title_2', '9'), word('', '楼，帮她按一下')],
  sprite('figure', 'figure', { at: [0, -60] }),
);

export const texts: LevelTexts = {
  win: '叮！九楼到了',
  over: '奶奶捧着蛋糕，手都举酸了',
  tips: ['9号按钮掉了，哪里还有一个9？', '点一下题目里的“9”'],
  share: '电梯里少了一个按钮，奶奶怎么上九楼？',
};
