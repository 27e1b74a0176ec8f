import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '点下面的按钮，马上过关！',
  sprite('studio', 'studio', { at: [0, -60] }),
  sprite('next', 'next', { at: [0, -238] }),
  sprite('share', 'share', { at: [0, -354] }),
  inFrame(sprite('video', 'video', { at: [0, -212] })),
);

export const texts: LevelTexts = {
  win: '“下面的”按钮，果然在下面！',
  over: '咦，说好的马上过关呢？',
  tips: ['“下面的按钮”，到底是哪个的下面？', '把看视频的按钮拖开，点它下面的按钮'],
  share: '点一下就过关？你来试试',
};
