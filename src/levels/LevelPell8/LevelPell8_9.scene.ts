import { mask } from '../../engine/mask.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Her row, and the one that is next; the garden moves past her. */
const [HERE, NEXT] = [-330, -247];

export default levelScene(
  '一步一步点到终点，别踩黑砖',
  sprite('', 'lawn', { at: [0, -60] }),
  mask('', { picture: 'opening', at: [0, -57] }, sprite('game', 'game', { at: [0, 298] })),
  node('otherBtn', { at: [0, NEXT], size: [580, 83] }),
  node('leftBtn', { at: [-66, NEXT], size: [132, 83] }),
  node('rightBtn', { at: [66, NEXT], size: [132, 83] }),
  ...[-211, 211].map(x => node('', { at: [x, HERE], size: [158, 83], in: 'grass' })),
  sprite('walker', 'walker', { at: [0, HERE] }),
);

export const texts: LevelTexts = {
  win: '绕一小步，照样到终点！',
  over: '哎呀，这一步踩出麻烦了',
  tips: ['只许走砖吗？旁边是什么？', '点白砖往上走，两块都黑时点旁边的草地'],
  share: '前面两块都是黑砖，你怎么过去？',
};
