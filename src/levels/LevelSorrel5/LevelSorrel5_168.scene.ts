import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '教室里来了几头牛？',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('cattle', 'cattle', { at: [-125, 45] }),
  numberPad('pad', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '九牛一毛，答对啦！',
  over: '牛哞了一声，听着像“不对”',
  tips: ['牛挡住了黑板上的哪个字？', '成语是“九牛一毛”，输入9'],
  share: '明明只有一头牛，答案怎么不是1？',
};
