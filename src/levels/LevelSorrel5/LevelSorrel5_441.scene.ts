import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { hall, suspect } from './gates.ts';

export default levelScene(
  '博物馆禁带水枪，把它找出来！',
  node(
    'mainLayer',
    {},
    hall,
    suspect(1, 'girl1', -192, sprite('clothe1', 'clothe1'), sprite('gun', 'gun', { at: [0, -119], in: 'evidence' })),
    suspect(2, 'man2', 0, sprite('clothe2', 'clothe2')),
    suspect(3, 'baby3', 192, sprite('clothe3', 'clothe3')),
    sprite('bt', 'bt', { at: [460, -174] }),
  ),
);

export const texts: LevelTexts = {
  win: '水枪先存着，看完展再玩！',
  over: '讲解员看看表：还没查完呀？',
  tips: ['安检门的电线，通到哪张桌子？', '点左边的女孩，把画面往左拖，点红按钮，照到水枪就点它'],
  share: '三个人过安检，谁的口袋滴水？',
};
