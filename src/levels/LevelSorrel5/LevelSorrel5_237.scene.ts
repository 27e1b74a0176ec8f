import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '数羊数了一夜，她还睡不着',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('window', 'window', { at: [0, 150] }),
  inFrame(sprite('curtain', 'curtain', { at: [72, 150] })),
  sprite('bed', 'bed', { at: [90, -235] }),
  sprite('girl', 'girl1', { at: [72, -168] }),
  sprite('', 'quilt', { at: [90, -235] }),
  sprite('sheep', 'sheep', { at: [-165, -338] }),
  sprite('zzz', 'zzz', { at: [-205, -205] }, node('zzzCheckNode', { at: [0, -25], size: [90, 130] })),
);

export const texts: LevelTexts = {
  win: '有了呼噜，倒头就睡！',
  over: '数到第九千九百只，更精神了',
  tips: ['屋里谁睡得最香？', '把小羊头上的Zzz拖给她'],
  share: '羊都睡着了，数羊的人怎么还醒着？',
};
