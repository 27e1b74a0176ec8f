import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '和她对视会变成石头！\n怎么办？',
  sprite('', 'cave', { at: [0, -60] }),
  sprite(
    'mermaid',
    'mermaid',
    { at: [0, 10], scale: 0.96 },
    node('eyeNode1', { at: [-72, -18], size: [74, 74] }),
    node('eyeNode2', { at: [72, -18], size: [74, 74] }),
  ),
  sprite('', 'sand', { at: [0, -230] }),
  sprite('conch2', 'conch2', { at: [-190, -326] }),
  sprite('conch3', 'conch3', { at: [0, -326] }),
  sprite('shell', 'shell', { at: [190, -330] }),
);

export const texts: LevelTexts = {
  win: '咦，谁把灯关了？',
  over: '那只石头兔子，当初也说不怕',
  tips: ['要是她看不见你，会怎样？', '把两个贝壳拖到她的两只眼睛上'],
  share: '千万别看她的眼睛！',
};
