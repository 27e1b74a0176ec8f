import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '如果', sprite('circle', 'circle', { opacity: 0 })), word('question', '开着车，谁在开车？')],
  sprite('', 'street', { at: [0, -60] }),
  node(
    'role',
    {},
    sprite('', 'role_1', { at: [-215, -117] }),
    sprite('', 'role_2', { at: [-72, -117] }),
    sprite('', 'role_3', { at: [72, -117] }),
    sprite('', 'role_4', { at: [215, -117] }),
  ),
  sprite('car', 'car', { at: [0, -318] }),
);

export const texts: LevelTexts = {
  win: '开车的，名字就叫“如果”！',
  over: '四个人齐摆手：不是我开的',
  tips: ['把题目念慢一点，是谁开着车？', '点题目最前面的“如果”两个字'],
  share: '车里没人，那是谁在开车？',
};
