import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这张贴纸画，最上面的是谁？',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite('paper', 'paper', { at: [-64, -58], rotation: -2, scale: 0.87 }),
  sprite('sticker', 'sticker', { at: [-64, -234], scale: 0.55 }),
);

export const texts: LevelTexts = {
  win: '贴在画上面的，才是最上面！',
  over: '小动物们叠罗汉，叠得直晃',
  tips: ['谁是画的，谁是后来贴的？', '乌龟是贴纸，贴在画的最上面，点它'],
  share: '小鸟、小猫、小猪叠罗汉，谁在最上面？',
};
