import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁也不转身，怎么看见对方？',
  sprite('roof', 'roof', { at: [0, -60] }),
  inFrame(sprite('man1', 'man1', { at: [72, -110] }), sprite('man2', 'man2', { at: [-72, -110] })),
);

export const texts: LevelTexts = {
  win: '咦，原来你也在这儿！',
  over: '小猫蹲在屋顶上，笑而不语',
  tips: ['一个往左看，一个往右看，站错边了？', '把一个人拖到另一边，让两人换个位置'],
  share: '两位老朋友背靠背，谁也看不见谁',
};
