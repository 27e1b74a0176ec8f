import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '月亮上捡到颗星星，它多重？',
  sprite('', 'moon', { at: [0, -60] }),
  sprite('balance', 'balance', { at: [0, 32], scale: 0.95 }),
  numberPad('textNum', { at: [0, -294] }),
);

export const texts: LevelTexts = {
  win: '没错！还偷偷抱了个砝码',
  over: '星星心虚地眨了眨眼',
  tips: ['左边盘子里，真的只有星星吗？', '星星抱着2，右边是10：10-2=8，输入8'],
  share: '一颗星星有多重？它可不老实！',
};
