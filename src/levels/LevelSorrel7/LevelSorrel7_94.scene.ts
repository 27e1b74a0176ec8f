import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小南瓜要吃糖，不给就捣蛋',
  sprite('porch', 'porch', { at: [0, -60] }),
  sprite('door', 'door', { at: [165, -47] }),
  sprite('egg2', 'egg2', { at: [165, 40], active: false }),
  sprite('girl1', 'girl1', { at: [-20, -105] }, node('footCheckNode', { at: [0, -15], size: [130, 250] })),
  sprite('broom', 'broom', { at: [-225, -84] }, node('broomCheckNode', { size: [60, 260] })),
  sprite('basket', 'basket', { at: [20, -345] }),
  sprite('egg1', 'egg1', { at: [20, -330] }),
  node('eggCheckNode', { at: [20, -335], size: [140, 120] }),
  sprite('baby', 'baby', { at: [-185, -305] }),
  sprite('candy', 'candy', { at: [190, -358] }),
  sprite('hat', 'hat', { at: [190, -315] }),
  inFrame(sprite('girl2', 'girl2', { at: [-20, -15], active: false })),
);

export const texts: LevelTexts = {
  win: '糖藏在帽子底下，不捣蛋啦！',
  over: '小南瓜瞪圆了眼：我数到三！',
  tips: ['女巫的帽子怎么放在地上？', '把地上的帽子拖开，再把糖拖给小南瓜'],
  share: '最后一颗糖，被谁藏起来了？',
};
