import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const bubble = (x: number, y: number, size: number) => sprite('', 'seersucker', { at: [x, y], size: [size, size] });

export default levelScene(
  [word('title_1', '找出最结实的泡泡'), sprite('title_2', 'title_2', { leastGrip: 90 })],
  sprite('bathroom', 'bathroom', { at: [0, -60] }),
  node(
    'bubbles',
    {},
    bubble(-210, 196, 124),
    bubble(-70, 226, 100),
    bubble(60, 170, 134),
    bubble(212, 210, 116),
    bubble(-130, 80, 112),
    bubble(190, 50, 128),
    bubble(-226, -14, 100),
    bubble(-224, -116, 76),
  ),
);

export const texts: LevelTexts = {
  win: '怎么戳都不破，就是它！',
  over: '泡泡挺着肚子：我哪儿不结实？',
  tips: ['题目里有什么东西是尖尖的？', '把题目末尾的感叹号拖下来，一个个戳过去'],
  share: '这么多泡泡，哪一个戳不破？',
};
