import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她想变成海报上的样子',
  sprite('salon', 'salon', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [41, 7] }),
  sprite('pants', 'pants', { at: [41, -151] }),
  sprite('coat', 'coat', { at: [41, -61] }),
  sprite('hair', 'hair1', { at: [41, 158] }),
  sprite('mop', 'mop', { at: [-222, -170] }, node('mopCheckNode', { at: [0, 130], size: [120, 130] })),
  sprite('ax', 'ax', { at: [192, -335] }),
);

export const texts: LevelTexts = {
  win: '金发飘飘，大明星登场！',
  over: '海报上的明星眨眨眼：像吗？',
  tips: ['海报上的头发，像不像什么东西？', '把拖把拖到她头上当头发，再把外套和外裤拖到一边'],
  share: '海报上的大明星，谁都能当一回！',
};
