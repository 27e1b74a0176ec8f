import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狼吃羊，羊吃菜，都送到左岸',
  sprite('', 'river', { at: [0, -60] }),
  sprite('bamboo_raft', 'bamboo_raft', { at: [76, -130] }),
  sprite('wolf', 'wolf', { at: [210, 165] }),
  sprite('sheep', 'sheep', { at: [210, -45] }),
  sprite('cabbage', 'cabbage', { at: [210, -250] }),
);

export const texts: LevelTexts = {
  win: '一个不少，全都过河啦！',
  over: '它俩同在一岸，准要出事',
  tips: ['羊跟谁待着都出事，先送谁？', '点它们上下船，点竹筏开船：先送羊，再送菜、带回羊，换狼送去，最后送羊'],
  share: '狼、羊和白菜都要过河，竹筏只坐得下一个！',
};
