import { mask } from '../../engine/mask.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他钓了一天，怎么没有鱼？',
  sprite('terrace', 'terrace', { at: [0, -60] }),
  mask(
    '',
    { at: [0, -57], picture: 'inside' },
    sprite(
      'pool',
      'pool',
      { at: [0, 14], size: [980, 805] },
      sprite('man', 'man', { at: [-85, -47] }),
      sprite('girl', 'girl1', { at: [180, -37] }),
      sprite('swimming', 'swimming', { at: [180, -69] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '原来是游泳池，哪来的鱼！',
  over: '鱼饵泡了一天，都学会蛙泳了',
  tips: ['水面上怎么会拉着一串红白浮球？', '两根手指把水面缩小，看看四周是什么地方'],
  share: '钓鱼高手一条也没钓到，怪谁？',
};
