import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '奶奶守门从不失手，怎么进球？',
  sprite('', 'stadium', { at: [0, -60] }),
  node(
    'pitch',
    { at: [0, -60] },
    sprite('net', 'net', { at: [0, 150] }),
    // Whoever takes hold of the goal beside her means the goal.
    sprite('role', 'role_1', { at: [0, 130] }, node('body', { size: [90, 220] })),
    sprite('ball', 'ball', { at: [0, -210] }),
  ),
);

export const texts: LevelTexts = {
  win: '球门挪个窝，奶奶没想到吧？',
  over: '奶奶扑完球，发型都没乱',
  tips: ['奶奶拦得住球，拦得住球门吗？', '先把球门往左拖到底，再点足球'],
  share: '守门的奶奶太厉害，谁能进她一个球？',
};
