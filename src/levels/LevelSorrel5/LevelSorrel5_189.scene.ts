import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '双胞胎的生日蜡烛，要一起点',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite('windowBG', 'windowBG', { at: [-130, 170] }, sprite('windowSpr', 'window1')),
  sprite('photo', 'photo', { at: [170, 180] }),
  sprite('twins', 'twins', { at: [0, -155] }),
  inFrame(sprite('table', 'table', { at: [0, -335] })),
  sprite('cake', 'cake', { at: [0, -165] }),
  sprite('fire1', 'fire', { at: [-62, 30], opacity: 0 }),
  sprite('fire2', 'fire', { at: [62, 30], opacity: 0 }),
  node('fireNode1', { at: [-62, -35], size: [110, 230] }),
  node('fireNode2', { at: [62, -35], size: [110, 230] }),
);

export const texts: LevelTexts = {
  win: '一起点，两根都亮啦！',
  over: '双胞胎连笑声都是二重唱',
  tips: ['没有火柴？题目里的“点”，还能怎么点？', '两根手指同时按住两根蜡烛'],
  share: '没有火柴，蜡烛怎么点？',
};
