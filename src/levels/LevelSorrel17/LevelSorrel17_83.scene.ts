import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { glove } from './glove.ts';

export default levelScene(
  '小画家画好了，给他点个赞',
  sprite('studio', 'studio', { at: [0, -60] }),
  sprite('boy', 'boy1', { at: [-150, 60] }),
  glove({ at: [110, -288], rotation: -90 }),
);

export const texts: LevelTexts = {
  win: '小画家乐开了花！',
  over: '小画家眼巴巴的，颜料都忘了擦',
  tips: ['手指点一下，会怎么样？', '把另外四根手指点弯，只留大拇指'],
  share: '这幅画，你给赞吗？',
};
