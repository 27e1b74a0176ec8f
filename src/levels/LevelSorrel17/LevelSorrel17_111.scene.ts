import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '跑完步，请爷爷吃根香蕉吧',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  sprite('runner', 'runner', { at: [-135, -150] }),
  sprite('banana', 'banana1', { at: [140, 0] }, node('checkTop', { at: [0, 110], size: [170, 250] })),
  sprite('cup', 'cup', { at: [140, -235] }),
);

export const texts: LevelTexts = {
  win: '外套一脱，香蕉就能吃啦！',
  over: '爷爷张着嘴，只喝到西北风',
  tips: ['连皮可咬不动，香蕉皮从哪头剥？', '按住香蕉梗，往下一划到底'],
  share: '香蕉就在眼前，爷爷却吃不到？',
};
