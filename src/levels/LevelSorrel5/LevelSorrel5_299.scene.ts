import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蛋筒卖光了，她还想吃冰淇淋',
  sprite('shop', 'shop', { at: [0, -60] }),
  sprite('poster', 'poster', { at: [-190, 165] }),
  sprite('girl3', 'girl3', { at: [85, 5], active: false }),
  sprite('girl2', 'girl2', { at: [85, 5] }),
  node('girlCheckNode', { at: [85, 35], size: [170, 200] }),
  sprite('table', 'table', { at: [85, -225] }),
  sprite('girl1', 'girl1', { at: [-182, -250] }),
  sprite('diamond', 'diamond', { at: [200, -70] }),
  sprite('feces', 'cream', { at: [10, -70] }),
);

export const texts: LevelTexts = {
  win: '宝石当蛋筒，贵得有道理！',
  over: '她盯着海报，口水咽了又咽',
  tips: ['柜台上什么东西长得像蛋筒？', '把宝石拖到奶油上，再把冰淇淋拖到小女孩嘴边'],
  share: '没有蛋筒的冰淇淋，拿什么来装？',
};
