import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '按住能吃的东西！',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('guest', 'guest', { at: [0, 60] }),
  sprite('', 'table', { at: [0, -230] }),
  sprite('pear', 'pear', { at: [-190, -150] }),
  sprite('pan', 'pan', { at: [0, -215] }),
  sprite('pudding', 'pudding', { at: [190, -150] }),
);

export const texts: LevelTexts = {
  win: '梨和布丁，两样都想吃！',
  over: '她张着嘴：啊——还没好呀？',
  tips: ['桌上有几样能吃？你有几根手指？', '两根手指同时按住梨和布丁'],
  share: '桌上三样东西，哪个能吃？',
};
