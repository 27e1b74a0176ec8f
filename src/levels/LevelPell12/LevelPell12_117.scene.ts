import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她想去刷牙，帮她把灯打开',
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('door_2', 'door_2', { at: [150, -112] }),
  sprite('switch_2', 'switch_2', { at: [-20, 95] }),
  sprite('bed', 'bed', { at: [-80, -190] }),
  sprite('girl', 'girl', { at: [-60, -265] }),
  sprite('mask', 'mask', { at: [0, -60] }),
  sprite('switch_1', 'switch_1', { at: [190, -325], rotation: 28 }),
);

export const texts: LevelTexts = {
  win: '灯亮了，刷牙去喽！',
  over: '牙刷举得像火炬，就是不亮',
  tips: ['墙上的线，是在哪儿断开的？', '把地上的开关拖到线断开的地方'],
  share: '黑灯瞎火的，怎么去刷牙？',
};
