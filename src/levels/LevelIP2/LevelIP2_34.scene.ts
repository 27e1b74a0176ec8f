import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '小虎', node('textCheckNode', { size: [100, 90] })), word('text2', '呢？喊它五声，一起跳舞')],
  sprite('pier', 'pier', { at: [0, -60] }),
  sprite('tiger', 'tiger', { at: [145, -195], opacity: 0 }),
  sprite('panda', 'panda', { at: [0, -195] }),
);

export const texts: LevelTexts = {
  win: '喊了五声，小虎来跳舞啦！',
  over: '熊猫搂着空气，转了一圈',
  tips: ['小虎的名字，写在哪儿？', '快速连点五下题目里的“小虎”'],
  share: '舞会开始了，舞伴却不见了！',
};
