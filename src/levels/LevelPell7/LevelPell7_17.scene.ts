import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蛋糕落在车顶上了，喂给她吃',
  sprite('car', 'car', { at: [0, -60] }),
  node('handle', { at: [152, -261], size: [150, 80] }),
  node(
    'opening',
    { size: [420, 330], anchor: [0.5, 190 / 330], clips: true },
    sprite('girl', 'girl', { at: [0, -90] }),
    sprite('hinder', 'hinder', { at: [0, -12], anchor: [0.5, 0.58] }),
  ),
  sprite('cake', 'cake', { at: [130, 224] }),
);

export const texts: LevelTexts = {
  win: '摇下车窗，啊呜一大口！',
  over: '她的眼珠子跟着蛋糕转',
  tips: ['车窗上面留着一条缝，它能动吗？', '在车窗上往下一划，再把蛋糕拖给她'],
  share: '蛋糕就在眼前，偏偏隔着一层玻璃！',
};
