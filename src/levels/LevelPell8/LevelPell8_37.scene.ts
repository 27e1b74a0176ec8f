import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鸡在蛋里睡懒觉，叫它起床',
  sprite('barn', 'barn', { at: [0, -60] }),
  sprite('egg', 'egg_1', { at: [70, -162] }, node('chick', { at: [0, 55], size: [200, 230], active: false })),
  sprite('nest', 'nest', { at: [70, -320] }),
);

export const texts: LevelTexts = {
  win: '摇一摇，小懒虫起床啦！',
  over: '小懒虫打了个哈欠，又眯上眼',
  tips: ['它睡得这么沉，你会怎么叫醒它？', '使劲摇几下手机，等蛋壳裂开，再点小鸡'],
  share: '太阳晒到蛋壳了，里面还在打呼噜！',
};
