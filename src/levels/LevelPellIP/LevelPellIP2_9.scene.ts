import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '有条鱼猫咪可不爱，是哪条？',
  sprite('pier', 'pier', { at: [0, -60] }),
  sprite('fish_2', 'fish_2', { at: [-185, -340] }),
  sprite('fish_3', 'fish_3', { at: [10, -340] }),
  sprite('fish_4', 'fish_4', { at: [200, -340] }),
  sprite('fish', 'fish', { at: [0, -75] }),
  sprite('wolf', 'wolf', { at: [38, -110] }),
);

export const texts: LevelTexts = {
  win: '会喷水的鱼，猫咪可不爱！',
  over: '猫咪气鼓鼓的，又不好意思说',
  tips: ['水是从哪儿喷出来的？', '把猫咪拖开，点它身后那条喷水的鱼'],
  share: '猫咪爱吃鱼，就是不爱这一条！',
};
