import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '舀到天黑也舀不完，怎么办？',
  node(
    'mainlayer',
    {},
    sprite('bath', 'bath', { at: [0, -60] }),
    sprite('girl_1', 'girl_1', { at: [-120, 20] }),
    sprite('bathtub', 'bathtub', { at: [20, -190] }),
    sprite('water', 'water', { at: [0, -78] }),
    node('chain', { at: [305, -170], size: [190, 70] }),
    sprite('piston', 'piston', { at: [400, -252] }),
  ),
  sprite('button_1', 'button_1', { at: [-235, 225] }),
  sprite('button_2', 'button_2', { at: [235, 225] }),
);

export const texts: LevelTexts = {
  win: '塞子一拔，水全放光了！',
  over: '舀出去一瓢，浪花跳回来半瓢',
  tips: ['浴缸的链子，一直连到哪儿？', '把画面往左拖，点水管上的红塞子'],
  share: '三个人舀一缸水，谁有好办法？',
};
