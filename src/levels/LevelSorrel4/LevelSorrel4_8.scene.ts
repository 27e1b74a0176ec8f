import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '相框里要放她的'), word('textNode_2', '花衬衫')],
  sprite('roof', 'roof', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-165, -215] }),
  sprite('frame', 'frame', { at: [110, -289] }),
  sprite('shirt', 'shirt', { at: [85, 58] }),
);

export const texts: LevelTexts = {
  win: '“花衬衫”放进去，一滴水也没有！',
  over: '衬衫滴着水：我今天干不了',
  tips: ['除了绳子上，哪儿还有“花衬衫”？', '把题目里的“花衬衫”三个字拖进相框'],
  share: '湿衬衫不能进相框，那放什么？',
};
