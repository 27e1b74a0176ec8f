import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让两个骰子的点数一样',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('upper', 'dice1', { at: [0, 120], in: 'diceArray' }, node('gap', { at: [-66, -56] })),
  sprite('lower', 'dice2', { at: [0, -235], in: 'diceArray' }),
  node('pointNode', { at: [0, -225], size: [90, 90] }, sprite('point', 'point')),
);

export const texts: LevelTexts = {
  win: '匀一点过去，两边都是4点！',
  over: '两个骰子都说：你先学我',
  tips: ['下面那个骰子，哪个点翘起了边？', '把下面骰子中间翘边的点拖到上面的骰子上'],
  share: '不许重新掷，怎么让骰子一样？',
};
