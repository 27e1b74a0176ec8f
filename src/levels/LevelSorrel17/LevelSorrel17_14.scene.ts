import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '三兄弟各有一姐一妹，\n爸爸有几个孩子？',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('family', 'family', { at: [0, 45] }),
  sprite('table', 'table', { at: [0, -239] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '五个孩子，五碗饭，开饭啦！',
  over: '爸爸盛来盛去，碗数总对不上',
  tips: ['三兄弟的姐姐，会不会是同一个人？', '三兄弟加上一个姐姐、一个妹妹，输入5'],
  share: '爸爸到底要盛几碗饭？',
};
