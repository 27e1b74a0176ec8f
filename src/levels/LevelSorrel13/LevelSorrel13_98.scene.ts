import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让小鱼干消失',
  sprite('', 'island', { at: [0, -60] }),
  sprite('barrel', 'barrel', { at: [178, -126] }),
  sprite('stone', 'stone', { at: [-200, -186] }),
  sprite('fish', 'fish', { at: [176, -10], depth: 1 }),
  sprite('cat', 'cat', { at: [0, -290] }),
  // Dragged over the edge, it is out of the picture.
  inFrame(sprite('map', 'map', { at: [-50, -284] })),
);

export const texts: LevelTexts = {
  win: '喵呜，一口就没了！',
  over: '小鱼干还在，而且更香了',
  tips: ['谁最爱吃小鱼干？地图底下露出了一点尾巴', '把藏宝图拖开，让底下的猫咪来吃'],
  share: '不许你吃，怎么让小鱼干不见？',
};
