import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '母鸡守着甜筒，怎么拿到手？',
  sprite('', 'parlour', { at: [0, -60] }),
  sprite('role_2', 'hen', { at: [-110, -85] }),
  sprite('', 'table', { at: [-60, -280] }),
  sprite('mask', 'mask', { at: [0, -60], active: false }),
  inFrame(sprite('lamp_2', 'lamp_2', { at: [-60, 215] })),
  sprite('icecream_2', 'icecream', { at: [60, -117] }),
  sprite('role', 'role', { at: [195, -215] }),
);

export const texts: LevelTexts = {
  win: '灯一关，母鸡就睡着啦！',
  over: '母鸡一口咬定：甜筒是我下的',
  tips: ['天一黑，母鸡会做什么？', '把吊灯的拉绳往下拉，灯灭了再点甜筒'],
  share: '母鸡站岗，谁也别想碰甜筒！',
};
