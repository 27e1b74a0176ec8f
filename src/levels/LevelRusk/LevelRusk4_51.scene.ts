import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '动动脑筋，让等式成立',
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('equationLeft', 'equation_left', { at: [-78, 100] }),
  node('equationRight', { at: [194, 100] }, sprite('fix3', 'equation_right'), sprite('rotate3', 'equation_front')),
  sprite('carpenter', 'carpenter', { at: [-60, -245] }),
);

export const texts: LevelTexts = {
  win: '两个3叠成8，5+3=8！',
  over: '小木匠量了又量，没量明白',
  tips: ['最后那个3，为什么钉着一颗钉子？', '按住最后的“3”往上拖，让它转半圈再松手'],
  share: '木匠师傅钉错了一个数字？',
};
