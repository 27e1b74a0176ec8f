import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮乌龟赢兔子一次吧',
  sprite('', 'forest', { at: [0, -60] }),
  sprite('runway', 'runway', { at: [0, -110] }),
  sprite('winPlace', 'winPlace', { at: [205, -110] }),
  sprite('rabbit', 'rabbit1', { at: [-205, 0] }),
  sprite('tortoise', 'tortoise1', { at: [-205, -178] }),
  sprite('bt', 'bt', { at: [0, -358] }, caption('预备，跑！', { fontSize: 42, color: '#fff' })),
);

export const texts: LevelTexts = {
  win: '慢慢来，乌龟也能赢！',
  over: '兔子撒开腿，乌龟就追不上',
  tips: ['这回兔子不打瞌睡，谁能让它停下？', '点“预备，跑！”，马上按住兔子别松手，等乌龟到终点'],
  share: '兔子不睡觉，乌龟还能赢吗？',
};
