import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [
    word('title1', '把“'),
    word('title2', '不', node('titleCheckNode', { size: [90, 100] })),
    word('title3', '可能”变成“可能”！'),
  ],
  sprite('', 'room', { at: [0, -60] }),
  sprite('sofa', 'sofa', { at: [0, -172] }),
  sprite('man', 'man', { at: [-130, -130] }),
  sprite('girl', 'girl', { at: [120, -150] }),
  inFrame(sprite('hair', 'hair', { at: [119, -80] })),
  sprite('flower', 'flower', { at: [-15, -90] }),
  sprite('', 'fingers', { at: [-18, -138] }),
);

export const texts: LevelTexts = {
  win: '“不”没了，什么都有可能！',
  over: '她抱着胳膊：门儿都没有',
  tips: ['“不可能”和“可能”，差在哪儿？', '在题目的“不”字上来回擦，把它擦掉'],
  share: '爸爸说：没有什么不可能！',
};
