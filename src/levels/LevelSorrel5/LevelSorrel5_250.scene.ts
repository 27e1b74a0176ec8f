import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '火柴用完了，点着三根蜡烛',
  sprite('roof', 'roof', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [194, -158] }),
  sprite('table', 'table1', { at: [0, -330] }),
  sprite('cake', 'cake', { at: [-65, -165] }),
  sprite('fire1', 'fire', { at: [-175, -78], anchor: [0.5, 0.37], opacity: 0, in: 'fireArr' }),
  sprite('fire2', 'fire', { at: [-65, -78], anchor: [0.5, 0.37], opacity: 0, in: 'fireArr' }),
  sprite('fire3', 'fire', { at: [45, -78], anchor: [0.5, 0.37], opacity: 0, in: 'fireArr' }),
);

export const texts: LevelTexts = {
  win: '火苗左躺右躺，全点着了！',
  over: '寿星把愿望又默念了一遍',
  tips: ['哪根蜡烛的烛芯还红着？', '点一下中间的烛芯，把手机向左横过来，再向右横过来'],
  share: '一根火柴也没有，蜡烛怎么点？',
};
