import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蛋糕大盗来了，快拦住他！',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite(
    'cloud3',
    'cloud3',
    { at: [8, 10], active: false },
    node('cloudCheckNode', { at: [0, -60], size: [210, 400] }),
  ),
  sprite('cloud2', 'cloud2', { at: [-80, 215] }),
  sprite('cloud1', 'cloud1', { at: [95, 215] }),
  sprite('man', 'man1', { at: [-205, -120] }),
  sprite('girl', 'girl', { at: [172, -130] }),
);

export const texts: LevelTexts = {
  win: '大雨一浇，蛋糕保住啦！',
  over: '大盗的口水，滴成了一条小路',
  tips: ['两朵小云碰到一起，会变成什么？', '把两朵小云拖到一起，再把乌云拖到大盗头上'],
  share: '蛋糕大盗溜进花园，谁来给他泼冷水？',
};
