import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '再这样看，他要近视啦！',
  sprite('den', 'den', { at: [0, -60] }),
  sprite('desk', 'desk', { at: [-165, -165] }),
  sprite(
    'boy',
    'boy',
    { at: [14, -145] },
    node('checkNode', { at: [30, -95], size: [210, 190] }),
    node('backrest', { at: [95, 35], size: [80, 80] }),
  ),
);

export const texts: LevelTexts = {
  win: '离远一点，眼睛亮晶晶！',
  over: '视力表上，第一行都开始糊了',
  tips: ['他坐的椅子，下面有什么？', '点四下转椅，把他推离屏幕'],
  share: '鼻子都贴上屏幕了，怎么救他的眼睛？',
};
