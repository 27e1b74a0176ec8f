import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '三个叉连成线，就差一个！',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite(
    'board',
    'board',
    { at: [0, 65] },
    // Smaller than its square: what lies mostly on the next one is not in it.
    node('free', { at: [135, -135], size: [60, 60] }),
    sprite('mark', 'mark', { at: [135, -135], active: false }),
  ),
  sprite('tray', 'tray', { at: [0, -300] }),
  ...row(3, 140, (x, index) => sprite(`nought${index + 1}`, 'nought', { at: [x, -300], in: 'noughts' })),
);

export const texts: LevelTexts = {
  win: '放错了就得个叉，连成线啦！',
  over: '叉叉们急了：三缺一呀！',
  tips: ['放错了地方，会得到一个什么？', '把一个圈拖到棋盘右下角的空格里'],
  share: '只剩下圈了，怎么下出一个叉？',
};
