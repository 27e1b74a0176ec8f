import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把这个阀门拆下来',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  sprite('tube', 'tube', { at: [0, 60] }),
  sprite('valve', 'valve', { at: [0, 60] }),
  sprite('hammer', 'hammer', { at: [-185, -300] }),
  sprite('brick', 'brick', { at: [5, -330] }),
  sprite('bomb', 'bomb', { at: [190, -295] }),
);

export const texts: LevelTexts = {
  win: '轻轻一转，它就下来了！',
  over: '力气再大，它也不买账',
  tips: ['墙上的牌子，箭头往哪边转？', '手指绕着阀门，逆时针转两圈'],
  share: '锤子砸不开的阀门，你有办法吗？',
};
