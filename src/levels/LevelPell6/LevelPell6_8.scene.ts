import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '展馆里不许拍照！',
  sprite('', 'museum', { at: [0, -60] }),
  sprite('exhibits', 'exhibits', { at: [0, 187] }),
  sprite('camera', 'camera', { at: [0, -210] }, node('rightBox', { at: [0, 24], size: [210, 210] })),
  sprite('sign', 'sign', { at: [0, 201] }),
);

export const texts: LevelTexts = {
  win: '咔嚓！拍到了一张……黑夜？',
  over: '墙上的小猫喊：我没化妆！',
  tips: ['相机靠哪儿来看东西？', '按住镜头别松手'],
  share: '不许拍照！你会怎么拦住他？',
};
