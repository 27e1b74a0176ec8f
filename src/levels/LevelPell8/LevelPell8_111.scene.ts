import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '有只乌龟是冒充的，揭穿它！',
  sprite('', 'track', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [-195, 90] }),
  node(
    'runner',
    { at: [20, -215], size: [330, 170] },
    sprite('shell_2', 'shell_2', { at: [34, 20] }),
    sprite('lizard', 'lizard', { at: [0, -10] }),
    sprite('shell_1', 'shell_1', { at: [12, 12] }),
  ),
  sprite('bucket', 'bucket', { at: [-222, -332] }),
  sprite('stone', 'stone', { at: [222, -360] }),
);

export const texts: LevelTexts = {
  win: '啪！龟壳摔掉了！',
  over: '冒牌货混在队里，还想拿冠军',
  tips: ['真龟壳长在身上，假龟壳经得起摔吗？', '把最大的那只假乌龟往上拖高，再松手'],
  share: '运动会上混进了一个冒牌货！',
};
