import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小熊没有伴，玩不成跷跷板',
  sprite('playground', 'playground', { at: [0, -60] }),
  node(
    'seesaw',
    { at: [0, -210], rotation: -11 },
    sprite('plank', 'plank'),
    sprite('bear1', 'bear', { at: [-170, 112] }),
    sprite('bear2', 'bear', { at: [170, 112], scale: [-1, 1], active: false }),
  ),
  sprite('copyBt', 'copyBt', { at: [-180, 65], active: false }),
);

export const texts: LevelTexts = {
  win: '跟自己玩，也很开心！',
  over: '小熊等呀等，只等来一片落叶',
  tips: ['这里什么都成双成对，谁还落单？', '按住小熊别松手，等“复制”出来，再点“复制”'],
  share: '跷跷板那头空着，小熊叹了口气',
};
