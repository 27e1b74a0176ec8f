import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '要是想吃什么，\n就能吃到什么，该多好！',
  sprite('cinema', 'cinema', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-130, -75] }, node('mouth', { at: [0, -5], size: [130, 205], anchor: [0.5, 0.56] })),
  sprite('bubble', 'bubble', { at: [135, 165] }),
  sprite('counter', 'counter', { at: [0, -307] }),
  sprite('hamburger1', 'hamburger', { at: [-215, -324] }),
  sprite('milktea', 'milktea', { at: [-72, -315] }),
  sprite('popcorn', 'popcorn', { at: [72, -315] }),
  sprite('hamburger2', 'hamburger', { at: [215, -324] }),
);

export const texts: LevelTexts = {
  win: '想着汉堡，就吃到了汉堡！',
  over: '想得真美，就差成真',
  tips: ['柜台上哪一样有两份？', '把一个汉堡拖到他嘴里，另一个拖到旁边的泡泡里'],
  share: '心想事成的一顿饭，你会点吗？',
};
