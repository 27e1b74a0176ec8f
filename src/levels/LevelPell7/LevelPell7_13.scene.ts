import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { waterFight } from './tanks.ts';

export default levelScene(
  '小鸭的坦克太小，怎么赢？',
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  ...waterFight({ size: 180, scale: 0.7 }),
);

export const texts: LevelTexts = {
  win: '小鸭变大，一炮浇透大象！',
  over: '大象和小鸭，谁也不肯先眨眼',
  tips: ['小鸭的坦克，非得这么小吗？', '两根手指把小鸭的坦克放大，再点“喷水”'],
  share: '小鸭子单挑大象，这场水仗怎么赢？',
};
