import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { hall, suspect } from './gates.ts';

export default levelScene(
  '热狗不见了，查查谁拿走的',
  node(
    'mainLayer',
    {},
    hall,
    suspect(1, 'girl1', 413, sprite('clothe1', 'clothe1')),
    suspect(
      2,
      'man2',
      -192,
      sprite('clothe2', 'clothe2'),
      sprite('manCheckNode', 'hotdog', { at: [0, -100], in: 'evidence' }),
    ),
    suspect(3, 'dog3', 0),
    sprite('bt', 'bt', { at: [239, -174] }),
  ),
);

export const texts: LevelTexts = {
  win: '热狗不是小狗拿的，冤枉它啦！',
  over: '香味还没散，谁也不认账',
  tips: ['小狗身上有口袋吗？', '点左边的先生，再点红按钮，照到热狗后再点他一下'],
  share: '热狗不见了，小狗说不是它！',
};
