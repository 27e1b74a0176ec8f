import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '墨只够写半个“秋”字，怎么办？',
  sprite('study', 'study', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [-188, -37] }),
  sprite('desk', 'desk', { at: [0, -283] }),
  node('paper', { at: [58, 97], size: [272, 276] }),
  sprite('word', 'word', { at: [55, 100], opacity: 0 }),
  sprite('match', 'match1', { at: [135, -258] }),
  sprite('box1', 'truck', { at: [145, -243] }),
  sprite('box2', 'matchbox', { at: [192, -360] }),
  sprite('bottle', 'bottle1', { at: [-215, -270] }),
  sprite('pen', 'brush', { at: [250, 60] }),
  sprite('warning', 'warning', { at: [-165, 150], active: false }),
);

export const texts: LevelTexts = {
  win: '左边禾，右边火，秋天到！',
  over: '“秋”字写不成，叶子不敢黄',
  tips: [
    '“秋”字能拆成哪两样东西？小卡车不让手推，怎么让它开走？',
    '把手机向左横过来，火柴拖到“擦火处”点着，拖去点灯，再把灯拖到纸上',
  ],
  share: '墨水只剩几滴，“秋”字怎么写得完？',
};
