import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这辆公交车要往哪边开？',
  sprite('street', 'street', { at: [0, -10] }),
  sprite('bus', 'bus', { at: [16, -110] }),
  sprite('btLeft', 'btLeft', { at: [-150, -382] }),
  sprite('btRight', 'btRight', { at: [150, -382] }),
);

export const texts: LevelTexts = {
  win: '门在那一边，车往左开！',
  over: '乘客齐喊：师傅，开反啦！',
  tips: ['找一找，车门去哪儿了？', '靠右行驶，门在右边；这边没门，点“左”'],
  share: '车头车尾一个样，它要往哪边开？',
};
