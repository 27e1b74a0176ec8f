import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他俩离得太远啦，帮帮忙',
  sprite('winter', 'winter', { at: [0, -60] }),
  sprite('bench', 'bench', { at: [0, -110] }),
  sprite('boy', 'boy', { at: [165, -35] }),
  sprite('girl', 'girl', { at: [-165, -35] }),
  sprite('couple', 'couple', { at: [-120, -10], active: false }),
  sprite('gift', 'gift', { at: [-190, -325] }),
  sprite('milktea', 'milktea', { at: [0, -325] }),
  sprite('rose', 'rose', { at: [190, -325] }),
);

export const texts: LevelTexts = {
  win: '哧溜一下，缘分就来了！',
  over: '中间的空位，还坐得下一头熊',
  tips: ['他们坐的长椅是什么做的？', '把手机向左横过来，让他滑过去'],
  share: '他俩就差这一点距离了，快来帮忙！',
};
