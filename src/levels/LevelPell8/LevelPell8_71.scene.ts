import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '保住热狗，别让小狗叼走！',
  sprite('lawn', 'lawn', { at: [0, -60] }),
  sprite('role', 'role', { at: [135, -23] }, node('mouth', { at: [-18, 60], size: [120, 90] })),
  sprite('dog', 'dog', { at: [-165, -90] }),
  sprite('carpet', 'carpet', { at: [2, -312], scale: 0.95 }),
  sprite('apple', 'apple', { at: [160, -294] }),
  sprite('banana', 'banana', { at: [225, -288] }),
  sprite('bowl', 'bowl', { at: [190, -345] }),
  sprite('cool', 'cool', { at: [60, -325] }),
  sprite('hotdog', 'hotdog', { at: [-110, -315] }),
);

export const texts: LevelTexts = {
  win: '放进肚子里，最保险！',
  over: '小狗盯着热狗，眼都不眨',
  tips: ['放哪儿小狗都闻得到。有没有它够不着的地方？', '把热狗拖给她，吃掉就安全了'],
  share: '小狗盯上了热狗，你能保住它吗？',
};
