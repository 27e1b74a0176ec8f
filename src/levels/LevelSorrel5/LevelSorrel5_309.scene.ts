import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '音乐响了，让他俩放心跳舞',
  sprite('ballroom', 'ballroom', { at: [0, -60] }),
  sprite('water', 'water', { at: [0, -288] }),
  sprite('couple', 'couple1', { at: [0, -145] }),
  node('girlCheckNode', { at: [-95, -75], size: [170, 320] }),
  node('boyCheckNode', { at: [95, -75], size: [170, 320] }),
  node('waterCheckNode', { at: [0, -288], size: [500, 170] }),
);

export const texts: LevelTexts = {
  win: '地擦干了，转多少圈都不怕！',
  over: '两人只敢扭扭脖子',
  tips: ['他们脚下亮晶晶的是什么？', '用手指在地上的水里来回擦，把地擦干'],
  share: '舞曲都响了，他俩怎么不敢动？',
};
