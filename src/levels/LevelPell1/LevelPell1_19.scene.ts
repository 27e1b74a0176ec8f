import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const boy = (index: number, x: number, y: number) => sprite(`boy${index}`, `boy${index}`, { at: [x, y], in: 'boys' });
const cake = (index: number, x: number, y: number) => sprite(`cake${index}`, 'cake', { at: [x, y] });

export default levelScene(
  [word('mom', '妈妈'), word('', '买回5块蛋糕，怎么分？')],
  sprite('', 'picnic', { at: [0, -60] }),
  sprite('mother', 'mother', { at: [0, 155], active: false }),
  sprite('missing', 'missing', { at: [0, 170], active: false }),
  boy(1, -185, 120),
  boy(2, 185, 120),
  boy(3, -190, -275),
  boy(4, 190, -275),
  node('cakeParent', {}, cake(1, -100, -50), cake(2, 0, -50), cake(3, 100, -50), cake(4, -50, -135), cake(5, 50, -135)),
);

export const texts: LevelTexts = {
  win: '妈妈也有一块，最公平！',
  over: '孩子们举着叉子：不公平！',
  tips: ['蛋糕是谁买回来的？她有份吗？', '把四块蛋糕拖给四个孩子，最后一块拖到题目里的“妈妈”上'],
  share: '四个孩子五块蛋糕，多出来的给谁？',
};
