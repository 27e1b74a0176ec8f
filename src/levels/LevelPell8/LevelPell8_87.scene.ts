import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一题都不会，怎么考及格？',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [124, -132] }),
  sprite('boy', 'boy', { at: [-125, -132] }),
  sprite('desk', 'desk', { at: [0, -272] }),
  sprite('neck', 'neck', { at: [-125, -104], anchor: [0.5, 0], fill: 'down', fillStart: 0.56 }),
  sprite('head', 'head_1', { at: [-125, -38] }),
  node('collider', { at: [40, -190], size: [112, 74] }),
);

export const texts: LevelTexts = {
  win: '答案看见了，老师也看见了！',
  over: '笔头都咬秃了，还是一个问号',
  tips: ['坐着看不见，脑袋能凑过去吗？', '把他的头往同桌那边拖，凑到卷子跟前'],
  share: '60分就及格，可他一题都不会……',
};
