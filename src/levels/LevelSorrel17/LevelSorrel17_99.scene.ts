import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '这张藏'), word('text2', '宝'), word('text1', '图里藏着什么？')],
  sprite('table', 'table', { at: [0, -60] }),
  sprite('map', 'map', { at: [0, -62] }),
);

export const texts: LevelTexts = {
  win: '“藏宝图”里藏着个宝！',
  over: '挖出一只旧袜子，接着找',
  tips: ['先别挖，题目里藏着哪个字？', '点一下题目里的“宝”字'],
  share: '红叉下面没有宝？那宝在哪儿？',
};
