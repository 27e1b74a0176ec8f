import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪一个是数字零？',
  sprite('bg', 'bg', { at: [0, -60] }),
  node('checkNode', { at: [6, 1], size: [78, 78] }),
  sprite('circle', 'circle', { at: [6, 1], active: false }),
);

export const texts: LevelTexts = {
  win: '瘦的那个才是零，眼力真好！',
  over: '医生：满眼都是字母O，再看看',
  tips: ['数字零和字母O，哪个更瘦？', '从上往下第四行，右边数第二个，点它'],
  share: '医生都看花眼了，你能找到零吗？',
};
