import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '坐电梯，去'), word('title2', '18'), word('', '楼！')],
  sprite('lobby', 'lobby', { at: [0, -60] }),
  sprite('monitor', 'monitor', { at: [0, 175] }),
  node(
    'shaft',
    // The doors slide into the wall.
    { at: [0, -105], size: [300, 400], clips: true },
    sprite('doorBG', 'doorBG'),
    sprite('ghost', 'ghost', { at: [0, -60] }),
    sprite('door1', 'door', { at: [-75, 0] }),
    sprite('door2', 'door', { at: [75, 0], scale: [-1, 1] }),
  ),
  sprite('controller', 'controller', { at: [222, -80] }),
  sprite('guest', 'guest', { at: [-185, -290] }),
);

export const texts: LevelTexts = {
  win: '叮！18楼到了，小幽灵来开门！',
  over: '爬楼？熊猫一屁股坐下了',
  tips: ['没有楼层按钮，电梯听谁的？', '把题目里的“18”拖到电梯上面的显示屏上'],
  share: '电梯里没有按钮，怎么上楼？',
};
