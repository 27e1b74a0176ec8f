import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁工作最拼命？',
  sprite('animal_tree', 'animal_tree', { at: [0, -60] }),
  node(
    'animal',
    {},
    sprite('', 'animal_1', { at: [-160, -282] }),
    sprite('', 'animal_2', { at: [176, 70] }),
    sprite('', 'animal_3', { at: [-130, 118] }),
    sprite('', 'animal_4', { at: [170, -262] }),
  ),
);

export const texts: LevelTexts = {
  win: '天天熬夜，眼圈都黑了！',
  over: '大家都很谦虚：一般拼，一般拼',
  tips: ['熬夜的人，脸上会留下什么？', '点树下的熊猫，看看它的黑眼圈'],
  share: '老牛、蜜蜂和母鸡，都说自己最忙！',
};
