import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '公鸡想减肥，帮帮它',
  sprite('', 'gym', { at: [0, -60] }),
  sprite('chicken1', 'chicken1', { at: [0, -142] }),
  inFrame(
    // The foremost falls first.
    sprite('feather4', 'feather4', { at: [-84, -2], anchor: [0.5, 1], rotation: 25 }),
    sprite('feather5', 'feather5', { at: [84, -2], anchor: [0.5, 1], rotation: -25 }),
    sprite('feather3', 'feather3', { at: [50, 8], anchor: [0.5, 1], rotation: -11 }),
    sprite('feather2', 'feather2', { at: [-50, 8], anchor: [0.5, 1], rotation: 11 }),
    sprite('feather1', 'feather1', { at: [0, 6], anchor: [0.5, 1] }),
  ),
  sprite('chicken2', 'chicken2', { at: [0, 78] }),
);

export const texts: LevelTexts = {
  win: '瞧，这才是真身材！',
  over: '公鸡瞄了一眼秤：它准是坏了',
  tips: ['它到底是胖，还是穿得太厚？', '按住公鸡往下一划，掉一根羽毛，一共划五次'],
  share: '公鸡要减肥，该从哪儿减起？',
};
