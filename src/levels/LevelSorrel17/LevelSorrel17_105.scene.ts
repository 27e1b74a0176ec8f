import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

/** Where bees may be, far enough from each other to be told apart. */
const places: [number, number][] = [
  [-225, 235],
  [-80, 250],
  [70, 235],
  [215, 250],
  [-150, 125],
  [0, 140],
  [150, 120],
  [-235, 10],
  [235, 15],
  [-215, -110],
  [220, -105],
];

export default levelScene(
  '蜜蜂飞来飞去，一共有几只？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('honey', 'honey', { at: [0, -65] }),
  node('mainLayer', {}, ...places.map(at => sprite('bee', 'bee', { at, in: 'bees' }))),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '十一只小蜜蜂，全员到齐！',
  over: '蜜蜂嗡嗡响：我刚才飞开了',
  tips: ['飞得太快看不清，怎么让画面停下来？', '给手机截个屏，照着图慢慢数，输入11'],
  share: '眼睛跟不上的蜜蜂，到底有几只？',
};
