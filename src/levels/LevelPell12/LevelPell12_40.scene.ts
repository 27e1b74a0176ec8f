import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '他好困，怎样才能睡得香？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('girl_2_1', 'girl_2_1', { at: [-185, -170] }),
  sprite('girl_1_1', 'girl_1_1', { at: [185, -170] }),
  sprite(
    'boy_1',
    'boy_1',
    // He turns about his chest, so that any part of his face leads him.
    { at: [0, -225], anchor: [0.5, 0.34] },
    node('head', { at: [0, 70], size: [140, 100] }),
    nameTag('A', [0, 185]),
  ),
  sprite('doubt_1', 'doubt', { at: [-185, 30], active: false }),
  sprite('doubt_2', 'doubt', { at: [185, 30], active: false }),
  customTextManager({ inputBoxesPos: [[0, -70]] }),
);

export const texts: LevelTexts = {
  win: '躺平了，睡得真香！',
  over: '脑袋一点一点，像小鸡啄米',
  tips: ['坐着睡不香，换个姿势呢？', '扶着他的头往左下方拖，让他躺平'],
  share: '长椅上打瞌睡，怎么睡才舒服？',
};
