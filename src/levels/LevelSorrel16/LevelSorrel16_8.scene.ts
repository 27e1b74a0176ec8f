import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Both halves of the stand sway on its foot; the ball flies between them. */
const sways = (...parts: Plan[]) => node('', { at: [232, -270], in: 'stand' }, ...parts);

export default levelScene(
  '爷爷想投进一个球',
  sprite('', 'park', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-178, -118] }),
  sways(sprite('shelf', 'shelf1', { at: [0, 208] })),
  // The ball lands at 184 here, and rolls on to 284: before the stand, not beyond it.
  node('court', { at: [-70, 0] }, sprite('basketball', 'basketball', { at: [-60, -90], active: false })),
  sways(sprite('board', 'board', { at: [-26, 382] }, sprite('basket', 'basket', { at: [-58, -20] }))),
);

export const texts: LevelTexts = {
  win: '球进啦！爷爷宝刀不老！',
  over: '篮筐昂着头，不给面子',
  tips: ['球一碰，篮架就晃。连着敲它会怎样？', '快速连点五下篮架，倒了再点爷爷投球'],
  share: '爷爷投了一下午，就差这一个！',
};
