import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁是这座房子的主人？送他回家',
  sprite('meadow', 'meadow', { at: [0, -60] }),
  sprite(
    'house',
    'house',
    { at: [-150, -145] },
    sprite('shadow', 'shadow1', { at: [-62, -60] }),
    sprite('heart', 'heart', { at: [90, 150], active: false }),
  ),
  inFrame(...Array.from({ length: 11 }, () => sprite('bat', 'bat1', { at: [-226, 40], scale: 0, in: 'bats' }))),
  sprite('boy1', 'boy1', { at: [38, -190] }),
  sprite('boy2', 'boy2', { at: [135, -210] }),
  node(
    'boyNode',
    { at: [232, -300], size: [100, 330], anchor: [0.5, 0.2] },
    sprite('boy3_2', 'boy3_2', { at: [0, 20] }, node('footNode', { at: [0, -30], size: [100, 100] })),
    sprite('boy3_1', 'boy3_1', { at: [0, 159] }),
  ),
);

export const texts: LevelTexts = {
  win: '高跷一收，主人回家啦！',
  over: '门框嘀咕：谁长这么高？',
  tips: ['门上画的是谁？他的高跷和别人一样吗？', '把戴草帽那位的高跷往上拖，再把他拖到房子里'],
  share: '房子的主人进不了家门，怎么办？',
};
