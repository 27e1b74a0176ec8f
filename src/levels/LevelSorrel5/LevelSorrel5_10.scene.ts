import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '围巾不见了，刚才还围着呢！',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite('mirror', 'mirror', { at: [-140, -75] }),
  sprite('image', 'image', { at: [-140, -105] }),
  sprite('girl', 'girl', { at: [155, -170] }, node('neck', { at: [0, -27] })),
  sprite('scarf', 'scarf', { at: [-140, -132] }),
);

export const texts: LevelTexts = {
  win: '原来落在镜子里，这下暖和了！',
  over: '脖子光溜溜，喷嚏在路上了',
  tips: ['镜子里的她，跟她有什么不一样？', '把镜子里的围巾拖给镜子外的她'],
  share: '出门前照了照镜子，围巾就不见了！',
};
