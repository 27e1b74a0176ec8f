import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让黑洞吞掉所有东西！',
  sprite('space', 'space', { at: [0, -60] }),
  sprite('apple', 'apple', { at: [-188, 190] }),
  sprite('candy', 'candy', { at: [10, 205] }),
  sprite('carrot', 'carrot', { at: [190, 130] }),
  sprite('conch1', 'conch1', { at: [-188, -60] }),
  sprite('nail', 'nail', { at: [195, -120] }),
  sprite('rabbit', 'rabbit', { at: [-10, 15] }),
  sprite('hole', 'hole', { at: [0, -280] }, node('checkNode', { size: [170, 170] })),
);

export const texts: LevelTexts = {
  win: '题目也吞了，黑洞总算饱啦！',
  over: '黑洞肚子咕咕叫，回声真大',
  tips: ['“所有东西”，只是图里的这些吗？', '把黑洞拖过所有东西，最后拖到题目那行字上'],
  share: '小兔子快跑，黑洞什么都吃！',
};
