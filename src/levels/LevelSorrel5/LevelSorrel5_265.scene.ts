import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '说好楼下见，快请她出来！',
  sprite('lobby', 'lobby', { at: [0, -60] }),
  sprite('elevator', 'elevator', { at: [120, 15] }),
  sprite('girl', 'girl', { at: [120, -35] }),
  sprite('door', 'door1', { at: [120, -25] }),
  sprite('table', 'table', { at: [180, -325] }),
  sprite('man', 'man', { at: [-190, -190] }),
  sprite('kiss', 'kiss', { at: [30, -190], active: false }),
);

export const texts: LevelTexts = {
  win: '门一开，人就在里面！',
  over: '他把开场白背得滚瓜烂熟',
  tips: ['电梯门缝里夹着什么？', '两根手指放在电梯门上，往两边拉开'],
  share: '约好在楼下见面，她躲到哪儿去了？',
};
