import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大狮子挡着路，让它走开',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('girls', 'girls', { at: [-160, -190] }, node('bagCheckNode', { at: [65, -95], size: [90, 100] })),
  sprite('bubble1', 'bubble1', { at: [-175, 30] }),
  inFrame(sprite('man', 'man', { at: [145, -170] })),
  sprite('hair', 'hair', { at: [101, -125] }),
  sprite('bubble2', 'bubble2', { at: [120, 100] }),
  sprite('photo', 'photo', { at: [-80, -290], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '原来是小猫咪，溜得真快！',
  over: '大王打了个哈欠，口气不小',
  tips: ['它脖子上怎么挂着一块价签？', '把它头上的鬃毛拖到一边'],
  share: '这只狮子，怎么越看越不对劲？',
};
