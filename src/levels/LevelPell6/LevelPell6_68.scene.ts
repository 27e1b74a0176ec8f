import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪一头才是斗牛？请它露一手',
  sprite('', 'arena', { at: [0, -60] }),
  sprite('ox1', 'ox1', { at: [-145, -130] }),
  sprite('ox2', 'ox1', { at: [150, -130] }, node('head', { at: [-60, 34], size: [96, 110] })),
  sprite('flag', 'flag', { at: [0, -296] }, node('cloth', { at: [16, 50], size: [110, 70] })),
);

export const texts: LevelTexts = {
  win: '一见红布，牛脾气就犯了！',
  over: '两头牛说着梦话：我才是！',
  tips: ['斗牛最受不了哪样东西？', '把红旗拖到右边那头牛的眼前'],
  share: '两头牛长得一模一样，谁是斗牛？',
};
