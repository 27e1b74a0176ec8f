import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蛋糕是惊喜，先别让小猪看见',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('pig', 'pig', { at: [150, -235] }, node('eyeCheckNode', { at: [-44, 68], size: [110, 50] })),
  sprite('table', 'table', { at: [-130, -310] }),
  sprite('cake', 'cake', { at: [-130, -104] }),
  sprite('tablecloth', 'tablecloth', { at: [-130, -313] }),
);

export const texts: LevelTexts = {
  win: '小猪纳闷：天怎么黑了？',
  over: '蛋糕太大，怎么藏都露馅',
  tips: ['桌布遮不住蛋糕，能遮住什么？', '把桌布拖到小猪的眼睛上'],
  share: '惊喜蛋糕太大，怎么藏才好？',
};
