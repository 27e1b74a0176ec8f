import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '玩具电线断了，灯泡怎么亮？',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite(
    'line',
    'line',
    { at: [0, 110] },
    node('checkNode_1', { at: [-82, -92], size: [120, 120] }),
    node('checkNode_2', { at: [82, -92], size: [120, 120] }),
  ),
  sprite('bulb', 'bulb1', { at: [172, 115] }),
  sprite('door', 'door1', { at: [126, -142] }, node('doorCheckNode', { size: [120, 140] })),
  inFrame(sprite('carpet', 'carpet', { at: [60, -360] })),
  sprite('boy', 'boy', { at: [-165, -225] }),
  sprite('key', 'key', { at: [-10, -275] }),
);

export const texts: LevelTexts = {
  win: '两根手指一搭，玩具灯亮啦！',
  over: '两个线头遥遥相望',
  tips: ['玩具电线断成两头，你有几根手指？', '两根手指同时按住玩具电线的两头'],
  share: '玩具灯的电线断了，还亮得了吗？',
};
