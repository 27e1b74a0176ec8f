import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '你力气大，打开椰子吧！',
  sprite('desert', 'desert', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [155, 35] }),
  sprite('man', 'manStand', { at: [-60, -120] }),
  sprite('stone', 'stone', { at: [15, -365] }),
  sprite('coconut1', 'coconut1', { at: [-205, -325] }),
  sprite('coconut2', 'coconut2', { at: [205, -325] }),
);

export const texts: LevelTexts = {
  win: '硬碰硬，咔嚓一声开啦！',
  over: '椰子偷偷松了口气',
  tips: ['椰子这么硬，谁能跟它硬碰硬？沙滩上有几个？', '把一个椰子拖到另一个上，一敲就开'],
  share: '没有刀，怎么打开椰子？',
};
