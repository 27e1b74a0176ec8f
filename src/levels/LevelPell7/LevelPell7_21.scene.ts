import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '前面有水坑，别弄湿新球鞋！',
  sprite('', 'street', { at: [0, -60] }),
  sprite('pool', 'pool', { at: [8, -298] }),
  sprite('couple', 'couple', { at: [-166, -124] }),
  sprite('bag', 'bag', { at: [-213, -220] }),
  sprite('fingers', 'fingers', { at: [-213, -163] }),
);

export const texts: LevelTexts = {
  win: '鞋是干的，包嘛……别问！',
  over: '水坑冲新球鞋招手：来呀！',
  tips: ['得往水里垫点什么。手边有什么？', '把她的大包拖进水坑里垫脚'],
  share: '新球鞋和包包，你保哪一个？',
};
