import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '黑洞吞掉了一切',
  sprite('', 'space', { at: [0, -60] }),
  sprite('barrel', 'barrel', { at: [-200, 190] }),
  sprite('car', 'car', { at: [190, 170] }),
  sprite('bomb', 'bomb', { at: [-204, -130] }),
  sprite('flowers', 'flowers', { at: [206, -110] }),
  sprite('tortoise', 'tortoise', { at: [10, -310] }),
  sprite('blackhole', 'blackhole', { at: [0, 20] }, node('checkNode', { size: [110, 110] })),
);

export const texts: LevelTexts = {
  win: '连题目都吞了，才叫“一切”！',
  over: '就这点儿？还不够黑洞塞牙缝',
  tips: ['“一切”，只是飘着的那几样吗？', '把黑洞拖过所有东西，最后拖到题目那行字上'],
  share: '木桶、汽车、小乌龟，它一口一个！',
};
