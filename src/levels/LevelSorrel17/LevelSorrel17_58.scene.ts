import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没有火柴，怎么点着这堆柴？',
  sprite('circus', 'circus', { at: [0, -60] }),
  sprite('light', 'light', { at: [0, -60], active: false }),
  sprite('sun', 'sun', { at: [-172, 206] }),
  sprite('wood', 'wood', { at: [-150, -300] }),
  sprite('fire', 'fire', { at: [-150, -206], active: false }),
  sprite('man', 'man', { at: [150, -146] }),
  sprite('hair', 'hair', { at: [150, -14] }),
  sprite('cloud', 'cloud', { at: [-158, 192] }),
);

export const texts: LevelTexts = {
  win: '头顶一亮，火就着啦！',
  over: '柴火直打哈欠，一丝烟也没冒',
  tips: ['阳光照到什么上面会反光？', '把乌云拖开，再把他的假发拖下来'],
  share: '柴堆好了，火柴却忘带了！',
};
