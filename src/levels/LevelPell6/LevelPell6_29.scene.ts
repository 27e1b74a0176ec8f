import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没有打火机，怎么点火柴？',
  sprite('', 'desert', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [-170, 185] }),
  sprite('match', 'match', { at: [0, -210] }),
  sprite('smoke', 'smoke', { at: [0, -10], active: false }),
  sprite('fire', 'fire', { at: [0, -50], opacity: 0 }),
  // From the sun down to the match head.
  node('ray', { at: [-50, -5], size: [30, 270], rotation: -33 }),
  sprite('firecrackers', 'firecrackers', { at: [-130, -195] }),
  sprite('bmb', 'bmb', { at: [-205, -322] }),
  sprite('megaloscope', 'megaloscope', { at: [190, -265] }, node('', { at: [-12, 42], size: [130, 130] })),
);

export const texts: LevelTexts = {
  win: '阳光聚成一点，着火啦！',
  over: '火柴脾气真好，怎么也不上火',
  tips: ['放大镜能让字变大，能让阳光怎么样？', '把放大镜拖到火柴头上，等一会儿'],
  share: '一根火柴，一个大太阳，就差一点火',
};
