import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '水够不着桶，快把桶接满',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('water', 'water', { at: [-147, 150], anchor: [0.5, 1] }),
  sprite('tap', 'tap', { at: [-200, 200] }),
  sprite('bucket', 'bucket1', { at: [165, -255] }),
  node('checkNode', { at: [-20, -26], size: [260, 330] }),
);

export const texts: LevelTexts = {
  win: '原来题目也能当水管！',
  over: '小鸭坐在桶里：说好的泡澡呢？',
  tips: ['缺一根长长的水管。图里没有，图外呢？', '把题目那行字拖到水龙头下面'],
  share: '水龙头够不着水桶，怎么办？',
};
