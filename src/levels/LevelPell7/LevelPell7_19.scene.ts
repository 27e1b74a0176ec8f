import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一下子点出一道家常菜！',
  sprite('stall', 'stall', { at: [0, -60] }),
  sprite('cook', 'cook', { at: [0, 20] }),
  sprite('counter', 'counter', { at: [0, -280] }),
  sprite('egg', 'egg', { at: [-190, -152] }),
  sprite('tomato', 'tomato', { at: [190, -152] }),
  sprite('bowl', 'bowl', { at: [0, -186] }),
);

export const texts: LevelTexts = {
  win: '番茄炒蛋，趁热吃！',
  over: '大厨叉着腰：到底吃什么？',
  tips: ['番茄和鸡蛋是老搭档，能分开点吗？', '两根手指同时按住番茄和鸡蛋'],
  share: '只有一个鸡蛋和一个番茄，怎么点菜？',
};
