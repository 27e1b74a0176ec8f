import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '吹牛大王说个没完，帮帮她！',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [-30, 15] }),
  sprite('man', 'man1', { at: [-30, -235] }, node('mouth', { at: [0, 48], size: [80, 60] })),
  inFrame(sprite('girl', 'girl', { at: [180, -265] })),
  sprite('talk', 'talk', { at: [165, -35] }, caption('我一拳打倒\n三头大象！', { at: [0, 12], fontSize: 30 })),
  sprite('boy', 'boy1', { at: [-215, -275] }),
  sprite('apple', 'apple', { at: [-30, 60] }),
  sprite('slipper', 'slipper', { at: [-190, -190], opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '苹果堵住了嘴，耳根清静啦！',
  over: '他改口了：是五头大象！',
  tips: ['他头顶上挂着什么？怎么让它掉下来？', '摇几下手机，把树上的苹果摇下来'],
  share: '遇上吹牛大王，怎么让他停一停？',
};
