import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [
    word('title1', '床太挤，把'),
    word('title2', '被子'),
    word('', '铺到'),
    word('floorCheckNode', '地板'),
    word('', '上'),
  ],
  sprite('stars', 'stars', { at: [0, -60] }),
  sprite('bed', 'bed', { at: [0, -30] }),
  sprite('question', 'question', { at: [150, 205], active: false }),
  sprite('quilt', 'quilt', { at: [40, -310] }),
);

export const texts: LevelTexts = {
  win: '天上没地板，字里有！',
  over: '大熊一翻身，床板叫救命',
  tips: ['天上哪儿能找到地板？', '把题目里的“被子”拖到“地板”上'],
  share: '床飞上了天，被子往哪儿铺？',
};
