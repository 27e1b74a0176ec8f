import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '咒语念了三遍，把兔子变出来！',
  sprite('', 'stage', { at: [0, -60] }),
  sprite('role', 'role', { at: [-130, -95] }),
  sprite('', 'table', { at: [130, -285] }),
  sprite('rabbit', 'rabbit', { at: [130, -137], size: [124, 140] }),
  inFrame(sprite('hat', 'hat', { at: [130, -95] })),
);

export const texts: LevelTexts = {
  win: '嘘，它在帽子里打盹呢！',
  over: '魔术师直冒汗：兔子，给点面子！',
  tips: ['魔术师的兔子最爱躲在哪儿？', '把桌上的高帽子拖到一边去'],
  share: '魔术师的兔子不见了，观众都等急了！',
};
