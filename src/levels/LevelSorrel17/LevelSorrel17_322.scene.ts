import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '他吃光了300颗糖，\n还剩下什么？',
  sprite('icon', 'icon', { at: [0, -60] }),
  sprite('circle', 'circle', { at: [33, -22], opacity: 0 }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '剩下一颗大蛀牙，快刷牙！',
  over: '他掰着手指，越数越糊涂',
  tips: ['糖吃光了，他嘴里多了什么？', '点他嘴里那颗黑黑的蛀牙'],
  share: '三百颗糖下了肚，他还乐得合不拢嘴！',
};
