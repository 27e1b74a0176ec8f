import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '被子短一截，脚都冻醒了！',
  sprite('floor', 'floor', { at: [0, -60] }),
  sprite('bed', 'bed', { at: [78, -10] }),
  sprite('bubble', 'bubble', { at: [-190, 190] }),
  node('footCheckNode', { at: [78, -168], size: [150, 58] }),
  inFrame(sprite('quilt', 'quilt', { at: [78, 0], anchor: [0.5, 0.67] })),
);

export const texts: LevelTexts = {
  win: '脚归被子管，肚子归猫管！',
  over: '两只脚丫挤在一起取暖',
  tips: ['冷的是脚，被子该往哪头挪？', '用一根手指把被子往下拖到底'],
  share: '被子太短，脚丫怎么才不冷？',
};
