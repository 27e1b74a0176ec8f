import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '渴坏了，哪儿都找不到水……',
  sprite('desert', 'desert', { at: [0, -60] }),
  inFrame(sprite('tree', 'tree', { at: [110, -40] })),
  sprite('leaf', 'leaf', { at: [-25, 115] }),
  sprite('drop', 'drop', { at: [-113, 28], scale: 0.8, leastGrip: 100 }),
  sprite('man', 'man1', { at: [-135, -240] }),
  sprite('coconut', 'coconut', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '喝口露水，睡得真香！',
  over: '他小声念叨：汽水，汽水，汽水',
  tips: ['清晨的叶子上会挂着什么？', '点椰子树叶尖上的露水'],
  share: '椰子早就喝空了，嗓子都冒烟了！',
};
