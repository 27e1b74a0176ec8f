import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '龟兔赛跑，让乌龟赢一回！',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('destination', 'destination', { at: [176, -70] }),
  sprite('rabbit', 'rabbit_1', { at: [-150, -42] }),
  // The neck is as long as the shell is wide, and hides in it.
  node(
    'tortoiseP',
    { at: [-70, -222] },
    sprite('head', 'head', { at: [104, 20] }, sprite('', 'neck', { at: [-140, -28] })),
    sprite('tortoise', 'tortoise_1', { at: [-62, 0] }),
  ),
  sprite('btn', 'btn', { at: [0, -362] }),
);

export const texts: LevelTexts = {
  win: '赢了一个脖子的距离！',
  over: '兔子伸着懒腰，等它追上来',
  tips: ['冲线一定要用脚吗？', '拉住乌龟的脑袋往右，伸过终点线'],
  share: '乌龟这回真的赢了兔子！',
};
