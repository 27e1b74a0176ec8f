import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '海边藏着哪个成语？',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('wave', 'wave', { at: [-125, 40] }),
  sprite('discount', 'discount', { at: [150, -95] }),
  typedAnswer('editBox', { at: [0, -354], maxLength: 8 }),
);

export const texts: LevelTexts = {
  win: '一个波，打三折，猜对啦！',
  over: '小螃蟹摆摆钳子：没听说过',
  tips: ['海上有几个波？冲浪板打了几折？', '一个波、打三折，输入“一波三折”'],
  share: '一个浪加一张价签，是什么成语？',
};
