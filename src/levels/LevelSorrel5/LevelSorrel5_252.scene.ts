import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他送的抱枕，藏在哪儿呢？',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [180, -60] }),
    sprite('girl', 'girl', { at: [-170, -130] }),
    sprite('table', 'table', { at: [80, -245] }),
    sprite('flower', 'flower', { at: [10, -85] }),
    sprite('candlestick', 'candlestick', { at: [150, -95] }),
    sprite(
      'pillow',
      'pillow',
      { at: [470, -216] },
      sprite('icon', 'icon1', { at: [0, -8] }),
      node('pillowCheckNode', { size: [190, 124] }),
    ),
    sprite('chair', 'chair', { at: [470, -240] }),
    sprite('tipsLabel', 'tipsLabel', { at: [480, -100], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '抱枕躲在沙发后面偷笑！',
  over: '蜡烛烧短一截，怀里还是空的',
  tips: ['画面右边露出来的是什么？', '把画面往左拖，把沙发拖开，再点后面的抱枕'],
  share: '他说礼物就在屋里，你找得到吗？',
};
