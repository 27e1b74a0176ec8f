import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '面馆的门太重，一只手拉不开！',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('board', 'board', { at: [0, -22] }),
  sprite('girl', 'girl', { at: [0, -95] }),
  inFrame(sprite('door1', 'door1', { at: [69, -72] }), sprite('door2', 'door2', { at: [-69, -72] })),
  sprite('', 'lanterns', { at: [0, 98] }),
  sprite('clip', 'clip', { at: [-190, -345] }),
  sprite('pen', 'pen', { at: [0, -345] }),
  sprite('towel', 'towel', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '两边一起使劲，开门吃面啦！',
  over: '门缝里只飘出一股面香',
  tips: ['一只手拉不开，几只手才行？', '两根手指放在门上，往左右拉开'],
  share: '面都煮好了，店门却拉不开！',
};
