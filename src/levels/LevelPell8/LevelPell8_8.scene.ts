import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '收摊啦，把垃圾都扔进桶里',
  sprite('', 'market', { at: [0, -60] }),
  sprite('sweeper', 'sweeper', { at: [-150, -55] }),
  sprite('dustbin', 'dustbin', { at: [150, -90] }, node('mouth', { at: [0, 90], size: [120, 30] })),
  sprite('apple', 'apple', { at: [-225, -325] }),
  sprite('phone', 'phone', { at: [-75, -328] }),
  sprite('bag', 'bag', { at: [75, -345] }),
  sprite('fish', 'fish', { at: [200, -300] }),
);

export const texts: LevelTexts = {
  win: '干干净净，手机也保住了',
  over: '垃圾桶吸吸鼻子：哪些归我？',
  tips: ['先看清楚，屏幕还亮着的是垃圾吗？', '把果核、塑料袋和鱼骨头拖进桶里，手机留下'],
  share: '扔垃圾谁不会？小心扔错了！',
};
