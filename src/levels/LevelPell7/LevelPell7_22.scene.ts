import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '隔壁大叔想领养哪只小猫？',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('man', 'man', { at: [0, -40] }),
  node(
    'girls',
    { at: [0, -165] },
    ...row(4, 142, (x, index) =>
      sprite('', `girl${index + 1}`, { at: [x, index % 2 ? -22 : 14] }, sprite('', 'select', { at: [30, -56] })),
    ),
  ),
  sprite('btn', 'btn', { at: [0, -352] }),
);

export const texts: LevelTexts = {
  win: '四条小鱼干，正好一猫一条！',
  over: '他看看这只，又看看那只',
  tips: ['他带来了几条小鱼干？', '把四只小猫都点上，再点“领养”'],
  share: '四只小猫眼巴巴的，大叔会带谁回家？',
};
