import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他好饿，想吃点东西',
  sprite('night', 'night', { at: [0, -60] }),
  sprite('mountain', 'mountain', { at: [-139, 30] }),
  sprite('tent', 'tent', { at: [10, -95] }),
  sprite('man', 'man', { at: [158, -95] }),
  sprite('fire', 'fire', { at: [-140, -190] }),
  sprite('meat', 'meat', { at: [90, -346] }, node('checkNode', { size: [100, 90] })),
);

export const texts: LevelTexts = {
  win: '香喷喷的烤肉，开饭啦！',
  over: '几点开饭呀？肚子等不及了',
  tips: ['生肉能直接吃吗？', '把肉串拖到火上烤一烤'],
  share: '他快饿扁了，谁来帮帮他？',
};
