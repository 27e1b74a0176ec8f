import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '联谊唱歌，他该选谁搭档？',
  sprite('lounge', 'lounge', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [0, -170] }, nameTag('A', [0, 186])),
  sprite('girl1', 'girl1', { at: [-190, -160] }, nameTag('B', [0, 196])),
  sprite('girl2', 'girl2', { at: [190, -160] }, nameTag('C', [0, 196])),
  sprite('table', 'table', { at: [0, -315] }),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '不用选，三个人一起唱！',
  over: '前奏放到第三遍，话筒都凉了',
  tips: ['谁说只能选一个？你有几根手指？', '两个姑娘都选：两根手指同时点她们'],
  share: '两个姑娘都想和他唱歌，该选谁？',
};
