import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让7号选手站到最高处',
  sprite('stage', 'stage', { at: [0, -60] }),
  node(
    'podium',
    { at: [0, -60], size: [430, 520], scale: 1.4 },
    node(
      'steps',
      { at: [0, -172] },
      sprite('bg', 'bg', { at: [-60, 112] }),
      sprite('boy1', 'boy1', { at: [-128, 300] }),
      sprite('boy2', 'boy2', { at: [-43, 216] }),
      sprite('boy3', 'boy3', { at: [41, 132] }),
      sprite('man', 'man', { at: [127.6, 44] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '换个方向，7号就是冠军！',
  over: '7号踮起脚尖，也没用',
  tips: ['谁也不用动。奖杯怎么是躺着的？', '把手机向左横过来，再看谁最高'],
  share: '最矮的台阶，怎么变成最高？',
};
