import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '裁缝只收长方形的布，怎么办？',
  sprite('', 'workshop', { at: [0, -60] }),
  sprite('tailor', 'tailor', { at: [0, 100] }),
  sprite('', 'table', { at: [0, -225] }),
  sprite('graph_knife', 'graph_knife', { at: [0, -70] }),
  sprite('graph_2', 'graph_2', { at: [-205, -130] }),
  sprite('graph_3', 'graph_3', { at: [205, -130] }),
  node(
    'cloth',
    { at: [-140, -335], size: [240, 116] },
    sprite('graph_1_2', 'graph_1_2'),
    sprite('graph_1_1', 'graph_1_1'),
    sprite('graph_1', 'graph_1'),
  ),
  sprite('graph_4', 'graph_4', { at: [150, -335] }),
);

export const texts: LevelTexts = {
  win: '咔嚓！剪掉斜角，就是长方形',
  over: '裁缝胡子都愁弯了：长方形呢？',
  tips: ['哪块布里，早就藏着一个长方形？', '剪刀太重拿不动，把左下角的蓝布拖到剪刀上'],
  share: '四块布都不是长方形，怎么变一块出来？',
};
