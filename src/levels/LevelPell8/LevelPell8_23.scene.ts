import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '只有一次机会，哄大灰狼吃草！',
  sprite('pasture', 'pasture', { at: [0, -60] }),
  sprite('sheep', 'sheep', { at: [-160, -135] }, node('mouth', { at: [52, 10], size: [30, 20] })),
  sprite('wolf', 'wolf', { at: [130, -120] }, node('mouth', { at: [-72, -42], size: [30, 20] })),
  sprite('grass_sheep', 'grass', { at: [-150, -338] }),
  sprite('grass_wolf', 'grass', { at: [150, -338] }),
);

export const texts: LevelTexts = {
  win: '披上羊皮，吃草真香！',
  over: '大灰狼呸呸呸：什么怪味！',
  tips: ['在狼的眼里，谁才吃草？', '别动草，把小羊拖给大灰狼，当它的披肩'],
  share: '大灰狼也肯吃草？你来哄哄它！',
};
