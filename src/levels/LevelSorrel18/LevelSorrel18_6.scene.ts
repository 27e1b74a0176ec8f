import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '车位都满了，帮蓝车停好！',
  sprite('bg', 'bg', { at: [0, -60] }, node('checkNode', { at: [0, -97], size: [230, 200] })),
  sprite('car1', 'car1', { at: [-202, -157] }),
  sprite('car2', 'car2', { at: [202, -157] }),
  sprite('car3', 'car3', { at: [-202, 180] }),
  sprite('car4', 'car4', { at: [7, -157] }),
  sprite('car5', 'car5', { at: [20, 150] }),
);

export const texts: LevelTexts = {
  win: '红车让一让，两辆都停好了',
  over: '蓝车绕了九圈，跟保安混熟了',
  tips: ['哪辆车占的地方最宽？', '把红车往旁边拖一点，再把蓝车拖到红车旁边'],
  share: '停车场满了，蓝车还有机会吗？',
};
