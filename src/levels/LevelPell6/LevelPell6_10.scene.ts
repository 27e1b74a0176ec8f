import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '点一下手指，别被鳄鱼咬到',
  sprite('', 'playroom', { at: [0, -60] }),
  // The finger goes between the jaws; once they are shut, it lies before them.
  sprite('finger', 'finger', { at: [-200, 20] }),
  sprite('crocodile', 'crocodile1', { at: [90, 0] }),
  node('fingerParent'),
);

export const texts: LevelTexts = {
  win: '嘴合上了，戳戳鼻子也没事',
  over: '鳄鱼说：放心，我今天吃素',
  tips: ['玩具鳄鱼的嘴，合得上吗？', '在鳄鱼嘴上往下一划，再点手指'],
  share: '你敢把手指伸过去吗？',
};
