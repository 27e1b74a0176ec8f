import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '一家人来吃饭，要摆几副碗筷？',
  sprite('', 'restaurant', { at: [0, -60] }),
  sprite('role', 'role', { at: [0, 40] }),
  numberPad('textNum', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '祖孙三代，三副正好！',
  over: '碗筷摆上桌，不是多就是少',
  tips: ['妈妈是不是也是别人的女儿？', '来的是外婆、妈妈和外孙女，输入3'],
  share: '两位妈妈、两个女儿、外婆和外孙女，一共几人？',
};
