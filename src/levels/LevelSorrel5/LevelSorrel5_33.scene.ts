import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪位模特和别人不一样？看仔细',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-182, -60] }),
  sprite('girl2', 'girl2', { at: [0, -60] }),
  sprite('girl3', 'girl1', { at: [182, -60] }),
  node('checkNode', { at: [0, -130], size: [480, 90] }),
  // Pulled down, the banner goes behind the frame.
  inFrame(sprite('icon', 'icon', { at: [0, -150] })),
);

export const texts: LevelTexts = {
  win: '火眼金睛，裙子不一样！',
  over: '相机拍了又拍，没拍出花样来',
  tips: ['横幅后面挡住了什么？', '把横幅往下拖，再点中间那位'],
  share: '同样的墨镜，同样的发型，哪里不一样？',
};
