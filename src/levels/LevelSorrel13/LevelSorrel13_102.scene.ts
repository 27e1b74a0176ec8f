import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪个圆圈是数字零？',
  sprite('bg', 'bg', { at: [0, -60] }),
  node('checkNode', { at: [18, 33], size: [78, 78], leastGrip: 100 }),
  sprite('circle', 'circle', { at: [18, 33], active: false }),
);

export const texts: LevelTexts = {
  win: '跟在1后面，当然是零！',
  over: '六胞胎似的，亲妈都会认错',
  tips: ['每个圆圈旁边都站着谁？', '点“NO.10”里的最后一个圆圈'],
  share: '六个一模一样的圆圈，只有一个是零！',
};
