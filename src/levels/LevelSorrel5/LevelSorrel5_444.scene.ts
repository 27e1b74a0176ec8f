import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { hall, suspect } from './gates.ts';

export default levelScene(
  '穿得一模一样，查出哪位是老师',
  node(
    'mainLayer',
    {},
    hall,
    ...row(3, 192, (x, index) => sprite(`bathroom${index + 1}`, 'bathroom', { at: [x, -140], scale: 0.9 })),
    suspect(
      1,
      'girl1',
      -192,
      sprite('clothe1', 'clothe'),
      sprite('targetTeacher', 'homework', { at: [0, -100], in: 'evidence' }),
    ),
    suspect(2, 'girl2', 0, sprite('clothe2', 'clothe'), sprite('', 'whistle', { at: [0, -100] })),
    suspect(3, 'girl3', 192, sprite('clothe3', 'clothe'), sprite('', 'pan', { at: [0, -100] })),
    sprite('bt', 'bt', { at: [460, -174] }),
  ),
);

export const texts: LevelTexts = {
  win: '走到哪儿都带着要改的作业！',
  over: '三位站得笔直，就等你点名',
  tips: ['老师的口袋里，会装着什么？', '点左边那位，把画面往左拖，点红按钮，照到口袋后再点她一下'],
  share: '三位队员里藏着一位老师！',
};
