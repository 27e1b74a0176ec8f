import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鹅小姐想要“脖子以下全是腿”',
  sprite('catwalk', 'catwalk', { at: [0, -60] }),
  sprite('duck', 'duck', { at: [0, -350], anchor: [0.5, 0], scale: 1.6, slices: { top: 150, bottom: 30 } }),
);

export const texts: LevelTexts = {
  win: '大长腿，走路都带风！',
  over: '鹅小姐低头瞧瞧：还不够呢',
  tips: ['鹅小姐还能不能再长高一点？', '把鹅小姐往上拖，腿就变长了'],
  share: '脖子以下全是腿，怎么做到的？',
};
