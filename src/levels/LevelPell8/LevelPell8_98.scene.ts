import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把披萨拼成一个圆',
  sprite('table', 'table', { at: [0, -60] }),
  node(
    'shapes',
    {},
    sprite('shape_1', 'shape_1', { at: [-22.5, 133] }),
    sprite('shape_2', 'shape_2', { at: [152, -256], scale: 0.5 }),
    sprite('shape_3', 'shape_3', { at: [-216, -146] }),
    sprite('shape_4', 'shape_4', { at: [-86, -146] }),
    sprite('shape_5', 'shape_5', { at: [-216, -300] }),
    sprite('shape_6', 'shape_6', { at: [-82, -304] }),
  ),
  node('colliderNode', { at: [152, -256], size: [270, 290] }),
);

export const texts: LevelTexts = {
  win: '圆圆满满，趁热吃！',
  over: '缺着一角，看着都不香',
  tips: ['哪一小块的形状正好？', '两根手指把小披萨放到最大，再拖进缺口'],
  share: '这块披萨补不上缺口，怎么办？',
};
