import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '冰山挡着，他怎么下海游泳？',
  sprite('sea', 'sea', { at: [0, -60] }),
  sprite('mountain', 'mountain', { at: [86, -30] }),
  sprite('boy', 'boy', { at: [-184, -208] }),
);

export const texts: LevelTexts = {
  win: '冰山变浪花，下水喽！',
  over: '他站在岸上，先游了一百米',
  tips: ['要是整个大海都歪一歪呢？', '把手机向右横过来，冰山一倒就成了浪花'],
  share: '热身都做完了，冰山却堵住了路！',
};
