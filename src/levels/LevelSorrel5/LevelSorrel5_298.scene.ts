import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她要看情书了，可别露馅！',
  sprite('harbour', 'harbour', { at: [0, -60] }),
  sprite('girl2', 'girl2', { at: [0, 49], active: false }),
  sprite('girl1', 'girl1', { at: [0, 49] }),
  node('girlCheckNode', { at: [0, 49], size: [190, 320] }),
  sprite('flower', 'flower', { at: [-205, -20] }),
  sprite('ring', 'ring', { at: [205, -20] }),
  sprite('letter', 'letter', { at: [0, -235] }),
  sprite('word', 'word', { at: [50, -330] }),
  node('letterCheckNode', { at: [50, -330], size: [390, 96] }),
);

export const texts: LevelTexts = {
  win: '最后一行一擦，全是真心话！',
  over: '远处的灯塔都替他捏把汗',
  tips: ['信上哪一行不能让她看见？', '在信的最后一行上来回擦，直到它消失'],
  share: '情书写得真好，可惜最后一行……',
};
