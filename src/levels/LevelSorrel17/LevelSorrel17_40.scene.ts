import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猫咪派对混进了不速之客',
  sprite('cats', 'cats', { at: [0, -60] }),
  sprite('circle', 'circle', { at: [60, -168], opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '吱！被认出来啦！',
  over: '喵？人家可是正经猫咪',
  tips: ['猫的耳朵是尖的，谁的耳朵是圆的？', '第三排第三只是老鼠，点它'],
  share: '猫咪派对里，谁不是猫？',
};
