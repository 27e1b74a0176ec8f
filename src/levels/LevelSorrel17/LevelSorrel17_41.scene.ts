import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '圣诞老人从哪条路回家？找找看',
  sprite('hills', 'hills', { at: [0, -60] }),
  sprite('footprint1', 'footprint1', { at: [-190, -60] }),
  sprite('footprint2', 'footprint2', { at: [190, -60] }),
  sprite('carprint', 'carprint', { at: [0, -6] }),
  sprite('santa', 'santa', { at: [0, -298] }),
  sprite('maskTouchMove', 'cloud', { at: [0, 2] }),
);

export const texts: LevelTexts = {
  win: '顺着雪橇印，回家喽！',
  over: '走到头一看，是别人家',
  tips: ['圣诞老人是坐什么来的？', '把中间那团云拖开，露出雪橇印'],
  share: '下雪天，圣诞老人也会迷路？',
};
