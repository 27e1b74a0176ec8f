import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const wolf = (number: number, x: number, y = -104) => sprite(`wolf_${number}`, 'wolf', { at: [x, y], in: 'wolfArr' });

export default levelScene(
  '真狐狸怕澡刷，用它刷出真的',
  node('mainlayer', {}, sprite('hall', 'hall', { at: [180, -60] }), wolf(1, -175), wolf(2, 60), wolf(3, 425, -130)),
  sprite('lid', 'lid', { at: [-120, -345] }),
);

export const texts: LevelTexts = {
  win: '一见澡刷，真狐狸嗖地溜了！',
  over: '澡刷头一回这么没面子',
  tips: ['两只狐狸脚下都有底座，地上的脚印通向哪儿？', '把画面往左拖，把澡刷拖给最右边的狐狸'],
  share: '三只狐狸一个样，哪只怕洗澡？',
};
