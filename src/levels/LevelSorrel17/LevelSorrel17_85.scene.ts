import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text', '字母汤上桌啦，快找出'), word('titleF', 'F'), word('', '！')],
  sprite('table', 'table', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [0, -62] }),
);

export const texts: LevelTexts = {
  win: '原来F还没下锅呢！',
  over: '汤凉了，勺子也捞累了',
  tips: ['汤里没有，那还有哪儿写着字母？', '点一下题目里的F'],
  share: '这碗字母汤里，你找得到F吗？',
};
