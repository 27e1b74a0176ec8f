import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '两位朋友都掉进泳池，先拉谁？',
  sprite('pool', 'pool', { at: [0, -60] }),
  node('shore1', { at: [-190, -285] }),
  node('shore2', { at: [190, -285] }),
  sprite('boy', 'boy', { at: [0, -290] }),
  sprite('girl1', 'girl1', { at: [-118, -75] }),
  sprite('girl2', 'girl2', { at: [122, -75] }),
);

export const texts: LevelTexts = {
  win: '一手拉一个，谁也不用等！',
  over: '左边喊：拉我！右边喊：拉我！',
  tips: ['水里有两位朋友，他有几只手？', '两根手指同时拉住两位朋友'],
  share: '两位朋友都落水了，你先拉谁？',
};
