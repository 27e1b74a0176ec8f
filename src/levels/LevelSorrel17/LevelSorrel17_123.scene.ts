import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没带指南针，哪边是南？点一点',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite(
    'stump',
    'stump',
    { at: [0, -276] },
    node('checkNodeLeft', { at: [-120, 18], size: [240, 190] }),
    node('checkNodeRight', { at: [120, 18], size: [240, 190] }),
  ),
  inFrame(sprite('boy', 'boy', { at: [0, -263] }, sprite('hiker', 'hiker', { at: [7, 138] }))),
);

export const texts: LevelTexts = {
  win: '年轮宽的一边，就是南！',
  over: '他嚼着三明治：此话怎讲？',
  tips: ['他坐着野餐的地方，其实是什么？', '把野餐垫拖开，点年轮稀疏的右半边'],
  share: '野外没有指南针，怎么找南？',
};
