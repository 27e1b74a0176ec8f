import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answers = { A: '家里', B: '桌子底下', C: '树林里', D: '厕所里' };

export default levelScene(
  '地震来了，哪里最安全？',
  sprite('town', 'town', { at: [0, 105] }),
  sprite('neighbours', 'neighbours', { at: [115, 26] }),
  sprite('house', 'house', { at: [-150, -20], anchor: [0.5, 0] }),
  // All that flies stays above the answers.
  node(
    'sky',
    { size: [580, 374], anchor: [0.5, 79 / 374], clips: 34 },
    sprite('plane', 'plane', { at: [150, 206], scale: 0.82 }),
    sprite('cloud1', 'cloud1', { at: [150, 200] }),
    sprite('cloud2', 'cloud2', { at: [-176, 240], scale: 0.8 }),
    // Its fin looks out from behind the cloud.
    node('fin', { at: [232, 252], size: [50, 50] }),
  ),
  ...Object.entries(answers).map(([letter, answer], index) =>
    sprite(
      letter,
      'bt',
      { at: [index % 2 ? 152 : -152, index < 2 ? -182 : -322], size: [284, 118], slices: 34, in: 'mainLayer' },
      caption(`${letter}. ${answer}`, { fontSize: 38 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '天上不晃！在家先躲桌子下',
  over: '晃呀晃，连小房子都晕了',
  tips: ['地上哪儿都在晃，那不在地上呢？', '把右边的云拖开，点后面的飞机'],
  share: '地面晃个不停，哪里一点都不晃？',
};
