import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const swirl = (x: number, y: number) => sprite('poo', 'poo', { at: [x, y], scale: 0.7, in: 'pooArr' });

export default levelScene(
  '鸟粪老掉在他头上，帮帮他！',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [0, -20] }),
  sprite('poo', 'poo', { at: [56, 118] }),
  sprite('man', 'man1', { at: [70, -190] }),
  // All the way that it falls, from the branch down over his face.
  node('checkNode', { at: [58, -4], size: [100, 280] }),
  // The first one sits on his head, the others lie on the ground.
  swirl(62, -46),
  swirl(-30, -374),
  swirl(226, -372),
  sprite('nest', 'nest', { at: [-136, 120] }),
  sprite('bird', 'bird', { at: [50, 207] }),
);

export const texts: LevelTexts = {
  win: '鸟窝稳稳接住，头上干干净净！',
  over: '又中头奖了，可惜不能兑换',
  tips: ['头顶上放个什么，才能接住？', '把树杈上的鸟窝拖到他头顶上'],
  share: '头顶总是中奖，怎么办？',
};
