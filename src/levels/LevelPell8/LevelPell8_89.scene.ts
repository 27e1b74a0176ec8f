import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  'X到底是几？',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite('equation', 'equation', { at: [0, 44] }),
  sprite('battery_1', 'battery', { at: [120, 226], size: [92, 43] }),
  sprite('battery_2', 'battery', { at: [0, 4] }),
  numberPad('textNum', { at: [0, -298] }),
);

export const texts: LevelTexts = {
  win: '只剩10%，充上电啦！',
  over: 'X压低帽檐：猜猜我是谁',
  tips: ['看看手机右上角，X后面跟着什么？', '电池十格只剩一格，就是10%，输入10'],
  share: 'X加3减3还是X，这题怎么解？',
};
