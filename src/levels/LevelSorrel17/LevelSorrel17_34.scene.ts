import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '苹果和西瓜谁更轻？让秤说话',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('balloon', 'balloon', { at: [-158, 118] }),
  sprite('stick', 'stick', { at: [0, -250] }),
  sprite(
    'balance',
    'balance',
    { at: [0, -140], rotation: 14 },
    sprite('watermelon', 'watermelon', { at: [-178, 14], anchor: [0.5, 0] }),
    sprite('apple', 'apple', { at: [182, 14], anchor: [0.5, 0] }),
  ),
  node('checkNode', { at: [-158, 160], size: [180, 190] }),
);

export const texts: LevelTexts = {
  win: '没了气球，还是苹果更轻！',
  over: '赶集的分成两派，越吵越凶',
  tips: ['有谁在偷偷帮西瓜的忙？', '先点破气球，等秤翘起来，再点苹果'],
  share: '西瓜居然比苹果还轻？有诈！',
};
