import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '半夜睡不着，狐狸最烦哪只鹅？',
  node(
    'mainlayer',
    {},
    sprite('night', 'night', { at: [180, -60] }),
    sprite('sheep_2', 'sheep_2', { at: [-180, -135] }),
    sprite('sheep_3', 'sheep_3', { at: [22, -135] }),
    sprite('wolf', 'wolf', { at: [-150, -308] }),
    sprite('wolf_2', 'wolf_2', { at: [150, -290] }),
    sprite('sheep', 'sheep', { at: [425, -120] }, node('collider', { size: [250, 250] })),
  ),
);

export const texts: LevelTexts = {
  win: '原来是它，半夜还在练曲子！',
  over: '枕头软是软，耳朵不答应',
  tips: ['音符是从哪边飘过来的？', '把画面往左拖，点吹小号的鹅'],
  share: '深更半夜，是谁不让狐狸睡觉？',
};
