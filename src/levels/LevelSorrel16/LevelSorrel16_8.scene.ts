import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '爷爷想投进一个球',
  sprite('', 'park', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-178, -118] }),
  sprite('shelf', 'shelf1', { at: [232, -62] }),
  // The ball lands at 184 here, and rolls on to 284: before the stand, not beyond it.
  node('court', { at: [-70, 0] }, sprite('basketball', 'basketball', { at: [-60, -90], active: false })),
  sprite('board', 'board', { at: [206, 112] }, sprite('basket', 'basket', { at: [-58, -20] })),
);

export const texts: LevelTexts = {
  win: '球进啦！爷爷宝刀不老！',
  over: '球没进，爷爷嫌篮筐太高',
  tips: ['爷爷跳不高，篮架看着也不太结实', '飞快地连敲五下篮架，敲倒了再点爷爷投球'],
  share: '爷爷投篮，怎么才能进一个？',
};
