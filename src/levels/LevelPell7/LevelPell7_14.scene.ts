import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '只剩一根'), word('text', '火柴'), word('', '，先点着什么？')],
  sprite('cave', 'cave', { at: [0, -60] }),
  sprite('caver', 'caver', { at: [-10, -20] }),
  sprite('candle', 'candle', { at: [-190, -270] }),
  sprite('wood', 'wood', { at: [10, -305] }),
  sprite('leaf', 'leaf', { at: [195, -290] }),
);

export const texts: LevelTexts = {
  win: '火柴先着，什么都能点着',
  over: '洞里黑得连鼻子都摸不着',
  tips: ['拿什么去点它们呢？', '点一下题目里的“火柴”'],
  share: '一根火柴，蜡烛、木柴和树叶，先点哪个？',
};
