import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '三个人，比比谁帽子大！',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-205, -90] }),
  sprite('man', 'man', { at: [205, -90] }),
  sprite('table', 'table', { at: [0, -310] }),
  sprite('baby', 'baby', { at: [265, 398], scale: 0.3, leastGrip: 90 }),
);

export const texts: LevelTexts = {
  win: '走近一看，小不点的帽子最大！',
  over: '大不大，帽子说了不算',
  tips: ['三个人，图里站着几个？', '把题目旁边的小人拖到两个人中间'],
  share: '帽子要比大小，请你来评评理！',
};
