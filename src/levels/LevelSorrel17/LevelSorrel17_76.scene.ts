import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '山洞石壁上的算式，等于几？',
  sprite('icon', 'icon', { at: [0, -60] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '6+3+5=14，石门开了！',
  over: '芝麻开门？不灵，再算算',
  tips: ['几点钟？几个角？几根手指？', '6点+3个角+5根手指，输入14'],
  share: '山洞里的神秘算式，你能解开吗？',
};
