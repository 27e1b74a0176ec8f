import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '这里有几个正方形？',
  sprite('workshop', 'workshop', { at: [0, -60] }),
  sprite('square', 'square', { at: [0, 55] }),
  sprite('square1', 'square', { at: [-80, 135] }),
  sprite('square2', 'square', { at: [80, -25] }),
  numberPad('pad', { at: [0, -305], most: 3 }),
);

export const texts: LevelTexts = {
  win: '分开一看，正好三块！',
  over: '数着数着，眼睛都变方了',
  tips: ['玻璃一叠就多出小方块，怎么让它们消失？', '中间那块不动，把另外两块都拖开，再输入3'],
  share: '就三块玻璃，你能数清正方形吗？',
};
