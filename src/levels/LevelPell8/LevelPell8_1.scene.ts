import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁是“本月之星”？让他现身！',
  sprite('office', 'office', { at: [0, -60] }),
  node(
    'programmars',
    { at: [0, -80] },
    sprite('', 'programmar.busy', { at: [-180, 0] }),
    sprite('', 'programmar.calm', { at: [0, 0] }),
    sprite('', 'programmar.keen', { at: [180, 0] }),
  ),
  node(
    'hairs',
    { at: [0, -26] },
    sprite('', 'hair.long', { at: [-180, -13] }),
    sprite('', 'hair.wig', { at: [10, 34], rotation: 8 }),
    sprite('', 'hair.spiky', { at: [180, 5] }),
  ),
  sprite('desk', 'desk', { at: [0, -267] }),
);

export const texts: LevelTexts = {
  win: '摘下假发，正是“本月之星”！',
  over: '三位都抢着说：就是我！',
  tips: ['墙上的“本月之星”长什么样？', '把中间那位的假发拖走'],
  share: '“本月之星”就在他们中间，你认得出来吗？',
};
