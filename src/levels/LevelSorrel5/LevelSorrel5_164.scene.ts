import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎么才能叫醒这只小懒猪？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('speaker1', 'speaker1', { at: [-200, -45] }),
  sprite('speaker2', 'speaker2', { at: [200, -45] }),
  sprite('pig', 'pig1', { at: [0, -220] }, node('pigCheckNode', { at: [-96, -35], size: [120, 100] })),
);

export const texts: LevelTexts = {
  win: '阿嚏！谁动我鼻子？',
  over: '灯球转了一晚上，它一眼没瞧',
  tips: ['小猪的呼噜，是从哪儿打出来的？', '按住小猪的鼻子别松手，痒得它打喷嚏'],
  share: '音响开到最大，小猪照样睡得香！',
};
