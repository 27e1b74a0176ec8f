import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '右边的乌龟睡过头了，叫醒它',
  sprite('', 'town', { at: [0, -60] }),
  sprite('tortoise_1', 'asleep', { at: [142, -265] }),
  sprite('tortoise_2', 'watchman', { at: [-145, -220] }),
  sprite('effective', 'clang', { at: [-150, -155], active: false }),
);

export const texts: LevelTexts = {
  win: '哐哐哐！这下全城都醒了',
  over: '它翻个身，要花半个钟头',
  tips: ['推它没用，得来点大动静。谁最会吵人？', '快速连点三下左边乌龟背上的锣'],
  share: '这只乌龟怎么推都不醒，你有办法吗？',
};
