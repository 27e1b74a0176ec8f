import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '桌上哪个水果最小？',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('apple', 'apple', { at: [-165, 160] }),
  sprite('banana', 'banana', { at: [185, 190] }),
  sprite('pear', 'pear', { at: [-165, -260] }),
  sprite('grape', 'grape', { at: [45, -130] }),
);

export const texts: LevelTexts = {
  win: '放大镜一挪，葡萄就这么点儿',
  over: '水果们吸着肚子，装小个子',
  tips: ['有一个水果上面压着什么？', '点放大镜下面的那颗葡萄'],
  share: '四个水果比大小，眼见一定为实吗？',
};
