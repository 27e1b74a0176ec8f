import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('titleOther', '每个盘子里放一只'), word('titleChickenLeg', '鸡腿')],
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('tiger1', 'tiger1', { at: [-140, -8] }),
  sprite('tiger2', 'tiger2', { at: [140, -8] }),
  sprite('', 'table', { at: [0, -242] }),
  sprite('plate1', 'plate', { at: [-134, -200] }),
  sprite('plate2', 'plate', { at: [134, -200] }),
  sprite('imageChickenLeg', 'chickenLeg', { at: [-134, -200] }),
);

export const texts: LevelTexts = {
  win: '两个盘子都有“鸡腿”，开饭！',
  over: '小老虎把空盘子敲得当当响',
  tips: ['另一只鸡腿，你刚才读到过吧？', '把题目里的“鸡腿”两个字拖到空盘子里'],
  share: '两只小老虎，只有一只鸡腿，怎么分？',
};
