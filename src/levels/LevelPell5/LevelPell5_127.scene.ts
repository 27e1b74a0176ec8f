import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '嘎嘎！谁躲在码头上？请它出来',
  sprite('', 'harbour', { at: [0, -60] }),
  sprite('duck', 'duck', { at: [20, -205] }),
  sprite('box', 'box', { at: [20, -205] }),
);

export const texts: LevelTexts = {
  win: '原来是只小鸭子，嘎！',
  over: '嘎？说好来请我的呢？',
  tips: ['嘎嘎声不在箱子里，那在哪儿？', '把木箱拖开，点后面的小鸭子'],
  share: '码头上只有一个箱子，是谁在嘎嘎叫？',
};
