import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answer = (text: string, x: number, y: number) =>
  sprite('', 'button', { at: [x, y] }, caption(text, { fontSize: 38, color: '#fff' }));

export default levelScene(
  'A砖和B砖，哪块颜色更深？',
  sprite('picture', 'picture', { at: [0, -60] }),
  node('rightAnswer', {}, answer('一样深', 140, -252)),
  node('errorAnswers', {}, answer('A更深', -140, -252), answer('B更深', -140, -352), answer('不一样深', 140, -352)),
);

export const texts: LevelTexts = {
  win: '影子骗人，颜色一模一样！',
  over: '两块砖憋着笑，快憋出裂缝了',
  tips: ['只看A和B，颜色真的不同吗？', 'B只是看着浅，点“一样深”'],
  share: 'A和B哪块更深？十个人九个看走眼！',
};
