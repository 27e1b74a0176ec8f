import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '还剩几粒药？',
  sprite('bedroom', 'bedroom', { at: [0, -60] }),
  numberPad('textNum', { at: [0, -290] }),
);

export const texts: LevelTexts = {
  win: '一粒不少，快快好起来！',
  over: '一粒也不能多，一粒也不能少',
  tips: ['除了药板，桌上还有哪儿有药？', '药板上3粒，水杯里1粒，小熊脚下1粒，输入5'],
  share: '数几粒药也会数错？不信来试试！',
};
