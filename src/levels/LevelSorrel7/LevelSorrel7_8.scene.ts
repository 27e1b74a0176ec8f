import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '没有鱼钩，怎么钓鱼给他'), word('title2', '？')],
  sprite('harbour', 'harbour', { at: [0, -60] }),
  sprite('water1', 'water1', { at: [0, -235] }),
  inFrame(
    sprite('man', 'man1', { at: [-180, 15] }, node('boyCheckNode', { at: [-15, -85], size: [120, 220] })),
    sprite('rod', 'rod', { at: [95, 28] }),
    sprite('girl', 'girl', { at: [205, -42] }),
    node('girlCheckNode', { at: [40, -205] }),
    sprite('fishhook', 'fishhook', { at: [32, -132], opacity: 0 }),
    sprite('fish', 'fish1', { at: [40, -300], rotation: -90 }),
  ),
  sprite('water2', 'water2', { at: [0, -380] }),
);

export const texts: LevelTexts = {
  win: '问号弯弯，正好当鱼钩！',
  over: '大叔系好围裙，米饭都盛好了',
  tips: ['鱼钩是弯的。题目里有什么也是弯的？', '把题目里的“？”拖到鱼线下面，再把钓到的鱼拖给大叔'],
  share: '没有鱼钩也能钓鱼，你信吗？',
};
