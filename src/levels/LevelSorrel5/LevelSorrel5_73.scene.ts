import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '木屋门卡住了，她出不来！',
  sprite('hill', 'hill', { at: [0, -60] }),
  sprite('doorBG', 'doorBG', { at: [-110, -105] }),
  sprite('girl', 'girl', { at: [-110, -105] }),
  sprite('hut', 'hut', { at: [-110, -12] }),
  sprite('door', 'door1', { at: [-110, -237], anchor: [0.5, 0], rotation: -3 }),
  sprite('boy', 'boy', { at: [200, -180] }),
  sprite('axe', 'axe', { at: [85, 182] }),
  sprite('bat', 'bat', { at: [172, 95] }),
  sprite('hammer', 'hammer', { at: [232, 184] }),
);

export const texts: LevelTexts = {
  win: '木屋晃一晃，门就倒啦！',
  over: '门咯吱一声，又卡回去了',
  tips: ['工具都不顶用，还能让什么动起来？', '摇几下手机，把门摇倒'],
  share: '满天都是工具，怎么一样也不顶用？',
};
