import { mask } from '../../engine/mask.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const traveller = (name: string, x: number, hidden: string, ...inside: Plan[]) =>
  sprite(
    name,
    'girl',
    { at: [x, -30], in: 'girlArr' },
    sprite('clothe', 'clothe', { at: [0, -130] }),
    mask(
      `${name}Mask`,
      { at: [0, -130], size: [180, 180], shape: 'drawing', in: 'maskArr' },
      sprite('', hidden),
      ...inside,
    ),
  );

export default levelScene(
  '小鸭藏在谁的箱子里？看仔细！',
  sprite('airport', 'airport', { at: [0, -60] }),
  traveller('girl1', -194, 'underpants1'),
  traveller('girl2', 0, 'underpants2', node('rightCheckNode', { at: [5, -28], size: [16, 16] })),
  traveller('girl3', 194, 'underpants1'),
  sprite(
    'magnifierCheckNode',
    'magnifier',
    { at: [-190, -335], anchor: [0.285, 0.5] },
    node('point', { size: [112, 112] }),
  ),
);

export const texts: LevelTexts = {
  win: '嘎！小鸭也想坐飞机！',
  over: '“嘎！”三位旅客都装没听见',
  tips: ['箱子关着，用什么能看到里面？', '把放大镜拖到中间的箱子上，看到小鸭就松手'],
  share: '三只一样的箱子，哪只在“嘎嘎”叫？',
};
