import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小偷又高又快，帮帮小警察！',
  sprite('roofs', 'roofs', { at: [0, -60] }),
  node('checkNode', { at: [0, -60], size: [580, 700] }),
  sprite('thief', 'thief1', { at: [120, -95] }),
  sprite('police', 'police1', { at: [-165, -345], anchor: [0.5, 0], scale: 0.55 }),
);

export const texts: LevelTexts = {
  win: '警察一长大，小偷就腿软！',
  over: '小偷哼着小曲，一点也不慌',
  tips: ['警察要是再高大一点，小偷还敢笑吗？', '两根手指把警察放大'],
  share: '这么小的警察，怎么抓这么大的贼？',
};
