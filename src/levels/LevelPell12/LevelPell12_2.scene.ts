import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她在画惊喜，别让镜头看见',
  sprite('studio', 'studio', { at: [0, -60] }),
  sprite('open', 'open', { at: [185, -226], opacity: 0 }),
  node('wardrobe', { at: [185, -226], size: [90, 200] }),
  sprite('sark', 'sark', { at: [0, -225] }),
  sprite('girl', 'girl', { at: [-185, -225] }),
  sprite('camera_1', 'camera_1', { at: [0, -40] }),
  sprite('camera_2', 'camera_2', { at: [0, -40], active: false }),
  sprite('camera_3', 'camera_3', { at: [0, -40], active: false }),
  sprite('base', 'base', { at: [0, 255] }),
  node('collider', { at: [0, 185], size: [220, 150] }),
);

export const texts: LevelTexts = {
  win: '镜头没拍到画，惊喜保住啦！',
  over: '惊喜只剩下惊，喜快没了',
  tips: ['镜头一定得对着她吗？', '在摄像头上往右一划，让它转过去'],
  share: '她画了份惊喜，头顶有个摄像头',
};
