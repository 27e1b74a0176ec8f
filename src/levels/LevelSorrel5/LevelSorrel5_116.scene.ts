import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太远了，快找金字塔的入口！',
  sprite('desert', 'desert', { at: [0, -60] }),
  inFrame(
    sprite('ghost', 'ghost', { at: [0, -115] }),
    node(
      'mountainCheckNode',
      { at: [0, -120], size: [460, 360] },
      sprite('mountain', 'mountain', { scale: 0.72 }, sprite('door', 'door', { at: [-62, -96], active: false })),
      node('mountainTopNode', { at: [0, 70], size: [300, 180] }),
    ),
  ),
  sprite('key', 'key', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '放大一看，入口就在这儿！',
  over: '仙人掌举着手：我也没进去过',
  tips: ['照片太小看不清的时候，你会怎么做？', '两根手指把金字塔放大'],
  share: '从沙漠这头望过去，金字塔连扇门都没有！',
};
