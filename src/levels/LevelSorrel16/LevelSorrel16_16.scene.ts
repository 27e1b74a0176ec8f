import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const tiger = (name: string, x: number, y: number, mark = 'text') =>
  sprite(
    name,
    'tiger',
    { at: [x, y], in: 'tigerArr' },
    sprite('node', mark, { at: [-38, 68], in: 'textArr' }),
    node('checkNode', { at: [-36, 70], size: [120, 100], in: 'checkNodeArr' }),
  );

export default levelScene(
  '哪只老虎是假的？揭穿它！',
  sprite('forest', 'forest', { at: [0, -60] }),
  tiger('tiger1', -140, 110),
  tiger('tiger2', 140, 60),
  tiger('tiger3', -130, -200, 'wet'),
  tiger('tiger4', 150, -250),
);

export const texts: LevelTexts = {
  win: '“王”字一擦就掉，喵！',
  over: '它瞪着你：说我是假的？拿证据来',
  tips: ['下雨了，谁的“王”字在流墨汁？', '用手指来回擦左下那只老虎额头上的“王”字'],
  share: '四只老虎，哪只是冒牌货？',
};
