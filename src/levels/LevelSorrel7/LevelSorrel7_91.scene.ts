import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小幽灵最怕亮光，赶跑它',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  sprite('line', 'line', { at: [-215, 165] }),
  sprite('spider', 'spider', { at: [-215, 245] }),
  inFrame(sprite('ghost', 'ghost1', { at: [175, 120] })),
  sprite('girl', 'girl', { at: [-40, -195] }, sprite('clothe1', 'clothe1')),
  sprite('clothe2', 'clothe2', { at: [-40, -350], active: false }),
);

export const texts: LevelTexts = {
  win: '斗篷一掀，彩灯亮堂堂！',
  over: '小幽灵说：黑乎乎的最舒服',
  tips: ['女孩的斗篷底下，什么东西在发亮？', '按住女孩的斗篷往下一划，让彩灯露出来'],
  share: '幽灵最怕的东西，藏在谁身上？',
};
