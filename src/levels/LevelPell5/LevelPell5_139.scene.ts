import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没带球杆，球怎么自己滚进洞？',
  sprite('scenario', 'scenario', { at: [0, -60] }),
  node(
    'course',
    { at: [0, -140] },
    sprite('ball', 'ball', { at: [-250, 40] }),
    sprite('ball_flags', 'ball_flags', { at: [182, 244] }),
  ),
);

export const texts: LevelTexts = {
  win: '洞在右边，往右一歪就进啦！',
  over: '小洞盼着球来串门，没盼到',
  tips: ['要让球往右滚，哪儿得歪一歪？', '把手机向右横过来'],
  share: '没有球杆，也能一杆进洞？',
};
