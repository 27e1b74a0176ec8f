import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '黑衣人躲在伞后，\n怎么让他掉进球池？',
  sprite('ground', 'ground', { at: [0, -60] }),
  sprite('sharp', 'sharp', { at: [140, -325] }),
  sprite('board1', 'board1', { at: [36, 0] }),
  sprite('board2', 'board2', { at: [177, 0] }),
  sprite('umbrella', 'umbrella', { at: [46, 114] }),
  sprite('man', 'man', { at: [165, 133] }),
  sprite('rim', 'rim', { at: [140, -325] }),
  sprite('boy', 'boy', { at: [-205, -235] }),
  inFrame(
    sprite(
      'hand',
      'hand',
      { at: [-120, -260], anchor: [0.22, 0.5], rotation: -66 },
      sprite('bullet', 'bullet', { at: [105, 8], opacity: 0 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '纸板桥一湿就软，扑通！',
  over: '黑衣人转着伞：今天风景不错',
  tips: ['他脚下的桥，每一块都结实吗？', '按住水枪往下转，对准他脚下的纸板再松手'],
  share: '一把水枪，能打败一把大伞吗？',
};
