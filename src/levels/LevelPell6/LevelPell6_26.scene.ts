import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text2', '我'), word('text1', '想钻进投稿箱')],
  sprite('', 'hall', { at: [0, -60] }),
  sprite('box', 'box', { at: [120, -280] }),
  sprite('boy', 'boy', { at: [-150, -225] }),
);

export const texts: LevelTexts = {
  win: '“我”字投稿成功！',
  over: '投稿箱的嘴太小，啃不动他',
  tips: ['投稿箱是装什么的？', '把题目里的“我”字拖到投稿箱上'],
  share: '箱口那么窄，“我”怎么进得去？',
};
