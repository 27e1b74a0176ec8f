import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她好想吃冰淇淋，帮帮她',
  sprite('', 'fair', { at: [0, -60] }),
  sprite('girl', 'girl_1', { at: [-150, -50] }),
  sprite('boy', 'boy', { at: [170, -225] }),
  sprite('hair', 'hair', { at: [170, -72] }),
  sprite('hat', 'hat', { at: [-100, -330], anchor: [0.5, 0.25] }),
);

export const texts: LevelTexts = {
  win: '小丑味冰淇淋，新鲜出炉！',
  over: '越哭越馋，越馋越哭',
  tips: ['冰淇淋不就是一个圆球加一个尖筒吗？', '把小丑的蓬蓬假发拖到尖帽子上'],
  share: '冰淇淋车还没来，她都快哭了！',
};
