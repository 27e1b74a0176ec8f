import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Half a cell. */
const HALF = 55;

/** Each is named after its place, in half cells from the lower left corner. */
const matches = [0, 1, 2, 3, 4, 5, 6].flatMap(x =>
  [0, 1, 2, 3, 4, 5, 6]
    .filter(y => (x + y) % 2)
    .map(y => sprite(`${x}:${y}`, 'match', { at: [(x - 3) * HALF, (y - 3) * HALF], rotation: x % 2 ? 90 : 0 })),
);

export default levelScene(
  '拿走8根，剩下2个正方形',
  sprite('', 'table', { at: [0, -60] }),
  sprite('mouse', 'mouse', { at: [-225, -353] }),
  sprite('child', 'child', { at: [-126, -368] }),
  node('collider', { at: [0, 35], size: [350, 350] }),
  inFrame(node('matches', { at: [0, 35] }, ...matches)),
  sprite('button', 'button', { at: [170, -350] }),
);

export const texts: LevelTexts = {
  win: '大房套小房，一鼠一间！',
  over: '小老鼠来看房：还没完工呢',
  tips: ['两个正方形一定要挨着吗？一个可以住在另一个里面', '拖走8根，只留最外圈和正中间的小方格，再点“摆好了”'],
  share: '火柴搭了九个格子，只想留下两个！',
};
