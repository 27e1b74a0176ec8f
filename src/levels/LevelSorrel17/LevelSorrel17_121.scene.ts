import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大灰熊来了，快帮他装死！',
  sprite('autumn', 'autumn', { at: [0, -60] }),
  sprite('bear', 'bear', { at: [130, 16] }),
  sprite('man', 'man1', { at: [-120, -150] }),
  node('checkNode', { at: [-120, -150], size: [170, 290] }),
  sprite('stone', 'stone', { at: [170, -320] }),
);

export const texts: LevelTexts = {
  win: '这一觉，睡得真像！',
  over: '大灰熊凑近闻了闻：活的',
  tips: ['他太紧张了，怎样才躺得下去？', '把石头拖给他，他腿一软就躺下了'],
  share: '遇见大灰熊，装死也要有技巧',
};
