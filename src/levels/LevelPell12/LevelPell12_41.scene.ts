import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '一个人玩没意思，给他找个伴',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('box', 'box', { at: [115, 60] }),
  sprite('boy_1', 'boy_1', { at: [-200, -155] }, nameTag('A', [0, 135])),
  sprite(
    'girl_1',
    'girl_1',
    { at: [140, 60] },
    sprite('heart_1', 'heart', { at: [-85, 70], active: false }),
    sprite('heart_2', 'heart', { at: [85, 70], active: false }),
    nameTag('B', [0, 125]),
  ),
  sprite('hat', 'hat', { at: [-110, -310] }),
  sprite('shampoo', 'shampoo', { at: [110, -310] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '她从梦里走出来陪他玩！',
  over: '小熊和机器人，都接不上话',
  tips: ['他梦见自己和谁一起玩？', '把梦里的女孩拖到他身边'],
  share: '他想要个玩伴，上哪儿去找？',
};
