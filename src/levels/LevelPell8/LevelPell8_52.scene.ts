import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '他空着肚子，能吃几个蛋？',
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('role_egg', 'role_egg', { at: [0, 50] }),
  numberPad('textNum', { at: [0, -305], start: 5 }),
);

export const texts: LevelTexts = {
  win: '吃了第一个，就不算空了！',
  over: '肚子不答应，让你再猜一个',
  tips: ['吃第二个蛋的时候，肚子还空着吗？', '只有第一个蛋是空着肚子吃的，输入1'],
  share: '一大盘鸡蛋，答案却不是你数的那个！',
};
