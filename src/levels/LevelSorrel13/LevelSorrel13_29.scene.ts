import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '灯牌上的算式，怎么才对？',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  sprite('formula', 'formula', { at: [0, -30] }),
);

export const texts: LevelTexts = {
  win: '16=8+8，蝙蝠早看出来了！',
  over: '小老鼠算得胡子打了结',
  tips: ['蝙蝠是怎么看这块灯牌的？', '把手机倒过来，91就成了16'],
  share: '8+8=91？蝙蝠说它没算错！',
};
