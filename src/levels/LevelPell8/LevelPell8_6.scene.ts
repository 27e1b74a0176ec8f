import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '雪球要滚下来了，救救她！',
  sprite('', 'dusk', { at: [0, -60] }),
  sprite('snowmountain', 'snowmountain', { at: [10, -100] }),
  sprite('', 'lake', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-135, -210] }),
  // Beyond the frame nobody sees it.
  node('', { size: [580, 900], clips: true }, sprite('snowball', 'snowball', { at: [60, 140] })),
);

export const texts: LevelTexts = {
  win: '雪球拐弯了，鱼也上钩了！',
  over: '啪！钓鱼的成了雪人',
  tips: ['雪球总往低处滚，哪边低谁说了算？', '把手机向右横过来，雪球就往右滚'],
  share: '雪球马上砸下来了，她还在钓鱼！',
};
