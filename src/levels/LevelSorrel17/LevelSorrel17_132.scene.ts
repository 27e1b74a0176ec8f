import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '睡前数一数，爷爷有几颗牙？',
  sprite('grandpa', 'grandpa', { at: [0, -60] }),
  sprite('lips', 'lips', { at: [-44, -52] }),
  node('glass', { at: [208, -108], size: [110, 110] }),
  sprite('teeth', 'teeth', { at: [-44, -52] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '真牙就剩两颗，晚安爷爷！',
  over: '爷爷乐了：没数对，我可不睡',
  tips: ['床头那杯水，是给谁准备的？', '把假牙拖出来，后面只有两颗真牙，输入2'],
  share: '爷爷的牙又白又齐，到底有几颗？',
};
