import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '墙上的夜光贴纸，怎么才会亮？',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('windowSpr', 'windowSpr', { at: [-165, 165] }, node('pane', { size: [60, 60] })),
  sprite('stickers', 'stickers', { at: [0, -35] }),
  sprite('bed', 'bed', { at: [0, -247] }),
  inFrame(sprite('quilt', 'quilt', { at: [95, -305] })),
  sprite('painting', 'painting', { at: [150, 165] }),
  sprite('blackLayer', 'blackLayer', { at: [0, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '屋里一黑，恐龙亮起来啦！',
  over: '小恐龙趴在墙上，没精打采',
  tips: ['夜光贴纸喜欢亮还是喜欢黑？光从哪儿来？', '把墙上的画拖到窗户上，挡住阳光'],
  share: '大白天的，怎么看夜光恐龙？',
};
