import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '坐了一路，怎么让他俩聊聊？',
  sprite('train', 'train', { at: [0, -60] }),
  sprite(
    'boy',
    'boy',
    { at: [-165, -135] },
    node('boyCheckNode', { at: [-6, -40], anchor: [0.5, 0.26], size: [130, 250] }),
    nameTag('A', [-20, 210]),
  ),
  sprite('girl', 'girl1', { at: [165, -135] }, nameTag('B', [20, 210])),
  sprite('table', 'table', { at: [0, -280] }),
  sprite('kiss', 'kiss', { at: [-50, -190] }),
  sprite('posters', 'posters', { at: [50, -190] }),
  sprite('phone', 'phone', { at: [171, -174] }),
  sprite('thumbs', 'thumbs', { at: [171, -174] }),
  sprite('bubble', 'bubble', { at: [0, 190] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '“还给我呀！”聊上了',
  over: '雪山看了三座，天没聊一句',
  tips: ['她手里的东西，比聊天还好玩？', '把她的手机拖到他手里'],
  share: '火车上面对面，谁先开口说第一句？',
};
