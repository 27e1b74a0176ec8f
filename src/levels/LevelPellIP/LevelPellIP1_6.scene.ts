import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狐狸哥俩最喜欢谁？',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('wolf', 'wolf', { at: [-165, -145] }),
  sprite('wolf_2', 'wolf_2', { at: [165, -145] }),
  sprite('lid', 'lid', { at: [0, -350] }),
  sprite('sheep', 'sheep', { at: [252, 362] }),
);

export const texts: LevelTexts = {
  win: '大明星来了，哥俩乐坏啦！',
  over: '哥俩的嗓子都快喊劈了',
  tips: ['牌子上画的是谁的脚？那双脚站在哪儿？', '点最上面那行字旁边的大鹅'],
  share: '两只狐狸追星，追的会是谁？',
};
