import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让小鸭跳到200米高',
  sprite('sky', 'sky', { at: [0, -60] }),
  inFrame(sprite('numLenght', 'numLenght', { at: [-205, -60], anchor: [0.5, 200 / 700] })),
  sprite('ground', 'ground', { at: [0, -302] }),
  sprite('duck', 'duck', { at: [60, -25], anchor: [0.5, 1] }),
  sprite('bt', 'bt', { at: [100, -325] }),
);

export const texts: LevelTexts = {
  win: '200米，新纪录诞生！',
  over: '风筝往下瞅瞅：再高点儿！',
  tips: ['鸭子跳不高，尺子能不能矮一点？', '把尺子往地里拖到底，再点“跳”'],
  share: '小鸭子戴好头巾，要破跳高纪录！',
};
