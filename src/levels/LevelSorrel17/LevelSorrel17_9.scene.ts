import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这里不许游泳，快叫他上岸！',
  sprite('pool', 'pool', { at: [0, -60] }),
  sprite('circle', 'circle', { at: [0, 80] }, node('plate', { size: [220, 250] })),
  sprite('ban1', 'ban1', { at: [-76, 156] }),
  sprite('ban2', 'ban2', { at: [92, -12] }),
  node('tiles', { at: [145, -310] }),
  sprite('swim', 'swim', { at: [0, 80] }),
);

export const texts: LevelTexts = {
  win: '上岸啦，晒太阳也很舒服！',
  over: '他越游越欢，救生员都喊哑了',
  tips: ['泳池里没人，到底是谁在游？', '把牌子上的小人拖到圈外面'],
  share: '不许游泳！可他还在游',
};
