import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '熊猫褪色了，墨水却用光了',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('poster2', 'poster2', { at: [-150, 120] }),
  inFrame(sprite('poster1', 'poster1', { at: [-150, 70] })),
  sprite('people', 'people', { at: [-150, -240] }),
  // Fingers that close on the tube land beside it.
  node('inkCheckNode', { at: [125, -200], size: [380, 420] }, sprite('ink', 'ink1')),
);

export const texts: LevelTexts = {
  win: '挤一挤，墨水总会有的！',
  over: '再这样，它只好改名叫白熊',
  tips: ['牙膏快用完的时候，你会怎么办？', '两根手指按住墨水管两边，往中间捏'],
  share: '熊猫没有黑眼圈了，快帮帮它！',
};
