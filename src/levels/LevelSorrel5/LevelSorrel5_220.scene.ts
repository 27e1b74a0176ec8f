import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '校车来了，快叫醒赖床的那位',
  sprite('corridor', 'corridor', { at: [0, -60] }),
  sprite('night', 'night', { at: [185, 117] }),
  sprite('girl1', 'girl1', { at: [-185, -130] }),
  sprite('girl2', 'girl2', { at: [-14, -130] }),
  sprite('girl3', 'girl3', { at: [185, -130] }),
  sprite('door1', 'door1', { at: [-185, -105] }),
  sprite('door2', 'door1', { at: [0, -105] }),
  sprite('door3', 'door1', { at: [185, -105] }),
  sprite('noise', 'noise', { at: [185, -90], active: false }),
);

export const texts: LevelTexts = {
  win: '咚咚咚咚咚，总算醒啦！',
  over: '校车嘀嘀嘀，门口少个书包',
  tips: ['三个房间，哪个还没开灯？', '在最右边的门上快速连点五下'],
  share: '校车都到楼下了，谁还在做梦？',
};
