import { mask } from '../../engine/mask.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他钓了一天，怎么没有鱼？',
  sprite('terrace', 'terrace', { at: [0, -60] }),
  mask('', { at: [0, -57], picture: 'inside' }, sprite('pool', 'pool', { at: [0, -43], size: [1400, 1150] })),
  inFrame(
    sprite('man', 'man', { at: [-85, -90] }),
    sprite('girl', 'girl1', { at: [180, -80] }),
    sprite('swimming', 'swimming', { at: [180, -112] }),
  ),
);

export const texts: LevelTexts = {
  win: '原来是游泳池，哪来的鱼！',
  over: '湖水望不到边，鱼却没有一条',
  tips: ['湖上怎么会拉着一串红白浮球？', '两根手指在水面上捏小，看看这片“湖”的全貌'],
  share: '钓鱼高手一条也没钓到，怪谁？',
};
