import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '雨下个不停，怎么躲雨？',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('rain', 'rain', { at: [0, -150] }),
  sprite('cloud', 'cloud', { at: [0, 62] }, node('seat', { at: [0, 104] })),
  node('sunshine', { at: [0, 220], size: [600, 240] }),
  sprite('hat', 'hat', { at: [-200, -225] }),
  sprite('life_ring', 'life_ring', { at: [200, -240] }),
  sprite('glasses', 'glasses', { at: [-165, -360] }),
  sprite('role', 'role_1', { at: [0, -235] }, node('feet', { at: [0, -50], size: [60, 120] })),
);

export const texts: LevelTexts = {
  win: '云上面从来不下雨！',
  over: '鞋里都能养金鱼了',
  tips: ['雨是从哪儿落下来的？再往上呢？', '把小女孩拖到乌云上面去'],
  share: '草帽、墨镜、救生圈，哪样能挡雨？',
};
