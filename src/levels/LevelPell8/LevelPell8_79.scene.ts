import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '偷吃糖，可别让奶奶看见！',
  sprite('', 'parlour', { at: [0, -60] }),
  inFrame(sprite('people', 'people', { at: [-90, -15] })),
  sprite('', 'table', { at: [0, -315] }),
  sprite('sweets', 'sweets_1', { at: [180, -246] }),
  sprite('glasses', 'glasses', { at: [-90, 35] }),
);

export const texts: LevelTexts = {
  win: '没了眼镜，奶奶啥也没看见！',
  over: '奶奶一瞪眼，糖都不甜了',
  tips: ['奶奶看得这么清楚，靠的是什么？', '把奶奶的眼镜拖走'],
  share: '想偷吃糖，奶奶却盯着你，怎么办？',
};
