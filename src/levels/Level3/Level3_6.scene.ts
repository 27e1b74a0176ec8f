import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一起落下，哪个球弹得更高？',
  sprite('', 'hall', { at: [0, -60] }),
  sprite('ground', 'ground', { at: [0, -350] }),
  sprite('traces', 'traces', { at: [0, -214], active: false }),
  inFrame(
    sprite('bat1', 'bat1', { at: [-110, 110], in: 'batArray' }),
    sprite('bat2', 'bat2', { at: [110, 110], in: 'batArray' }),
  ),
  sprite('ball1', 'ball1', { at: [-76, 168], in: 'ballArray' }),
  sprite('ball2', 'ball2', { at: [76, 168], in: 'ballArray' }),
);

export const texts: LevelTexts = {
  win: '一起落下，左边的弹得高！',
  over: '预备——谁也不许抢跑',
  tips: ['球拍托着球呢，怎么让两个球一起落下？', '两根手指同时按住两块球拍，往两边拖开'],
  share: '乒乓球比弹跳，谁更厉害？',
};
