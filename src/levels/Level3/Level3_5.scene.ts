import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '桌子上有几本书？',
  sprite('', 'study', { at: [0, -60] }),
  sprite('book', 'book', { at: [112, -45] }),
  numberPad('numLabel', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '书在凳子上，桌上只有猫！',
  over: '小猫睁开一只眼：数错了喵',
  tips: ['那摞书的底下，是桌子还是凳子？', '桌子上一本也没有：输入0，再点“确定”'],
  share: '一张桌子一摞书，桌上到底有几本？',
};
