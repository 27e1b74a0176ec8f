import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '这里有几个正方形？',
  sprite('workshop', 'workshop', { at: [0, -60] }),
  sprite('square', 'square', { at: [0, 55] }),
  sprite('square1', 'square', { at: [-92, 147] }),
  sprite('square2', 'square', { at: [92, -37] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '分开一看，正好三块！',
  over: '叠着的玻璃，数也数不清',
  tips: ['最多只能数到3，多出来的正方形是哪来的？', '把两块玻璃往两边拖开，再按出3，点确定'],
  share: '就三块玻璃，你能数清正方形吗？',
};
